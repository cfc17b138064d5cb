/*
 * Stores the responses of the team league: the season with its registration slots, match days,
 * group tables, the knock-out, awards and the order of the clubs. The response for the season also
 * carries a match day, so its handler passes the data on to the one for a single day. Handlers for
 * the groups and the knock-out call fail() when a list they need is missing.
 */
#include "Model/Countries/TeamMatch/TeamMatchModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Model/Readers/RankAwards.h"
#include "Util/Helpers/ServerMark.h"

namespace {

// Clearing first makes count() start at 0, so three matches get the keys 0, 1 and 2. Without it,
// new matches would be added behind the old ones.
void readTeamMatches(const Json::Value& matches, Dictionary<TeamMatchVo>& into) {
  into.clear();
  for (const Json::Value& entry : matches) into.set(into.count(), readTeamMatch(entry));
}

}  // namespace

void TeamMatchModel::infoCb(const Json::Value& data) {
  static constexpr FieldOf<TeamSeasonVo> kSeason[] = {
      FIELDS(TeamSeasonVo, MatchStatus, RemainTime, CorpsStatus, JoinStatus, MatchGroup, GroupStatus, MatchLevel),
      FIELDS(TeamSeasonVo, ElGroup, ElStatus, AwardStatus)};
  static constexpr FieldOf<TeamGroupVo> kGroup[] = {FIELDS(TeamGroupVo, Group, CorpsId, CorpsName, CorpsStatus, Rank)};
  read(season, data, kSeason);
  for (const Json::Value& entry : list(data, "groupList")) {
    const auto slot = make<TeamGroupVo>();
    read(*slot, entry, kGroup);
    // Group and rank become one key: group 2, rank 3 gives (2 - 1) * 4 + 3 = 7. Ranks must stay
    // within 1 to 4, or slots of neighbouring groups would collide.
    groupDic.set(slotOf(slot->getGroup(), slot->getRank()), slot);
  }
  pageInfoCb(data);
}

void TeamMatchModel::pageInfoCb(const Json::Value& data) {
  static constexpr FieldOf<TeamSeasonVo> kDay[] = {FIELDS(TeamSeasonVo, TopStatus, LastStatus, MatchDate, MatchDay)};
  read(season, data, kDay);
  readTeamMatches(list(data, "matchList"), matchDic);
}

void TeamMatchModel::xiaozuInfoCb(const Json::Value& data) {
  static constexpr FieldOf<TeamMatchRankVo> kRow[] = {
      FIELDS(TeamMatchRankVo, Uid, TeamSid, Channel, Rank, Win, Draw, Fail, Goal, Fumble, Clean, Score),
      {"corpsName", &TeamMatchRankVo::mTeamName},
      {"corpsIcon", &TeamMatchRankVo::mCountryIcon}};
  if (!competition::has(data, "rankList")) return void(fail());
  readList(rankDic, list(data, "rankList"), kRow, &TeamMatchRankVo::mRank);
  // By now rankDic already holds the new table, even if this check fails.
  if (!competition::has(data, "matchGroupList")) return void(fail());
  for (const Json::Value& round : list(data, "matchGroupList"))
    if (competition::has(round, "matchList"))
      readTeamMatches(list(round, "matchList"), levelDic.need(integer(round, "matchLevel")));
}

void TeamMatchModel::taotaiInfoCb(const Json::Value& data) {
  if (!competition::has(data, "semiMatch")) return void(fail());
  const Json::Value& half = member(data, "semiMatch");
  competition::readPlaces(half, semiDic, &readTeamMatch, static_cast<int>(half.size()));
  // The final is optional, unlike semiMatch: without it there is no fail(), and finalDic is left
  // unchanged.
  if (competition::has(data, "finalvo")) finalDic.set(1, readTeamMatch(member(data, "finalvo")));
}

void TeamMatchModel::awardCb(const Json::Value& data) {
  readRankAwards(list(data, "awardList"), awardDic, {.firstId = 1});
}

void TeamMatchModel::lineupInfoCb(const Json::Value& data) {
  static constexpr FieldOf<TeamSortVo> kClub[] = {
      FIELDS(TeamSortVo, Uid, Type, Level, TeamIcon, TeamName, Sid, Channel, MatchStatus, RemaingTime),
      {"fw", &TeamSortVo::mFW},
      {"mf", &TeamSortVo::mMF},
      {"df", &TeamSortVo::mDF}};
  readList(sortDic, list(data, "teamList"), kClub);
  for (auto [place, club] : sortDic)
    club.setTeamName(nameWithServerMark(club.getTeamName(), club.getChannel(), club.getSid()));
}

void TeamMatchModel::viewCb(const Json::Value& data) {
  readTeamsMatch(teamsMatch, data, "corpsId");
  setInspireDiamond(integer(data, "inspireDiamond"));
}
