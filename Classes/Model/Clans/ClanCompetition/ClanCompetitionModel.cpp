/*
 * Reads the clan's matches, the duels within a match, the championship bracket and the formations
 * with their batters. Match lists and the bracket go through listedMatch(), which shares
 * readMatchHead() with the details of a single match, so both sides are read the same way
 * everywhere. Each handler replaces its own record or list as a whole, and clanBatterPLayers()
 * sends a line-up back as one joined text.
 */
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"

#include <algorithm>

#include "engine/base/text.h"

namespace {

// The members for the two sides differ only in their first word: "homeId", "visitingId".
ClanMatchSide matchSide(const Json::Value& match, const std::string& side) {
  // Designated initializers must keep the order in which the struct declares its fields. With side
  // "home" the first member read is "homeId".
  return {.id = integer(match, side + "Id"),
          .formation = integer(match, side + "Formation"),
          .icon = integer(match, side + "Icon"),
          .name = text(match, side + "Name"),
          .score = integer(match, side + "Score"),
          .win = integer(match, side + "Win"),
          .draw = integer(match, side + "Draw"),
          .fail = integer(match, side + "Fail")};
}

ClanDuelSide duelSide(const Json::Value& duel, const std::string& side) {
  return {.uid = text(duel, side + "Uid"),
          .teamName = text(duel, side + "TeamName"),
          .icon = integer(duel, side + "Icon"),
          .channel = integer(duel, side + "Channel"),
          .sid = integer(duel, side + "Sid"),
          .score = integer(duel, side + "Score"),
          .insprie = integer(duel, side + "Insprie"),
          .taunt = integer(duel, side + "Taunt"),
          .add = integer(duel, side + "Add"),
          .topAdd = integer(duel, side + "TopAdd")};
}

// Reads only what a listed match and a match's details have in common; listedMatch() adds id,
// level and group.
void readMatchHead(ClanMatchMainVo& match, const Json::Value& from) {
  static constexpr FieldOf<ClanMatchMainVo> kHead[] = {FIELDS(ClanMatchMainVo, MatchDate, SeasonWeek, MatchStatus)};
  read(match, from, kHead);
  match.home = matchSide(from, "home");
  match.visiting = matchSide(from, "visiting");
}

Ref<ClanMatchListVo> listedMatch(const Json::Value& from) {
  static constexpr FieldOf<ClanMatchListVo> kListed[] = {FIELDS(ClanMatchListVo, Id, MatchLevel, MatchGroup)};
  auto match = make<ClanMatchListVo>();
  readMatchHead(*match, from);
  read(*match, from, kListed);
  return match;
}

// Fills the batters for a formation and for the batter list. withSeason tells whether the season's
// score is read too; otherwise SelfScore keeps its initial value.
void readBatters(Dictionary<ClanMatchOrderVo>& batters, const Json::Value& data, bool withSeason) {
  static constexpr FieldOf<ClanMatchOrderVo> kBatter[] = {FIELDS(ClanMatchOrderVo, Type, TeamIcon, TeamUid, TeamName,
                                                                 TeamSid, TeamChannel, CorpsType, Score, Fw, Mf, Df,
                                                                 MatchStatus, JoinStatus, FormationType)};
  batters.clear();
  for (const Json::Value& entry : list(data, "teamList")) {
    // The current count is the next free key, so the batters get 0, 1, 2 ... in the server's
    // order.
    ClanMatchOrderVo& batter = batters.need(batters.count());
    read(batter, entry, kBatter);
    // A batter without a level keeps the record's initial 1.
    if (!member(entry, "level").isNull()) batter.setLevel(integer(entry, "level"));
    if (withSeason) batter.setSelfScore(integer(entry, "seasonScore"));
  }
}

}  // namespace

void ClanCompetitionModel::onClanMatchListCb(const Json::Value& data) {
  matchList.clear();
  for (const Json::Value& entry : list(data, "matchList")) matchList.push_back(listedMatch(entry));
}

void ClanCompetitionModel::onClanMatchInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ClanUserMatchVo> kDuel[] = {
      FIELDS(ClanUserMatchVo, Type, MatchDate, MatchStatus, MatchLogId)};
  setInspireStatus(integer(data, "inspireStatus"));
  matchMainVo = make<ClanMatchMainVo>();
  readMatchHead(*matchMainVo, data);
  duels.clear();
  // Has to be reset with the duels, because the loop only ever raises it.
  mInspirePer = 0;
  for (const Json::Value& entry : list(data, "userMatchList")) {
    ClanUserMatchVo& duel = *duels.emplace_back(make<ClanUserMatchVo>());
    read(duel, entry, kDuel);
    duel.home = duelSide(entry, "home");
    duel.visiting = duelSide(entry, "visiting");
    // Keeps the highest sum of the home side's two values: duels with 10 + 5 and 20 + 0 give 20.
    // The factor 1LL makes the addition 64 bits wide, so it cannot overflow int, and gives
    // std::max two arguments of the same type.
    mInspirePer = std::max(mInspirePer, 1LL * duel.home.insprie + duel.home.taunt);
  }
}

void ClanCompetitionModel::onClanJinBiaoSaiInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ClanJinBiaoSaiVo> kBracket[] = {FIELDS(ClanJinBiaoSaiVo, MatchLevel, CorpsId)};
  jinBiaoSaiVo = make<ClanJinBiaoSaiVo>();
  read(*jinBiaoSaiVo, data, kBracket);
  // The matches are separate members, "matchvo1", "matchvo2" and so on, not an array, and the
  // number becomes the key in matchDic.
  for (int key = 1; key <= ClanJinBiaoSaiVo::kMatches; ++key) {
    const Json::Value& entry = member(data, formatted("matchvo%d", key));
    // A match that is absent gets no entry, so a lookup in matchDic has to allow for gaps.
    if (!entry.isObject()) continue;
    const Ref<ClanMatchListVo> match = listedMatch(entry);
    match->setWinStatus(integer(entry, "winStatus"));
    jinBiaoSaiVo->matchDic.set(key, match);
  }
}

void ClanCompetitionModel::praseFormationData(const Json::Value& data) {
  static constexpr FieldOf<ClanFormationInfoVo> kFormation[] = {
      FIELDS(ClanFormationInfoVo, TeamStatus, BattleStatus, CorpsType, Formation, MyFormation)};
  formationInfoVo = make<ClanFormationInfoVo>();
  read(*formationInfoVo, data, kFormation);
  readBatters(formationInfoVo->teamDic, data, true);
  // Maps the number of each formation to its status, boxed because the dictionary holds objects.
  for (const Json::Value& entry : list(data, "formationList"))
    formationInfoVo->formationDic.set(integer(entry, "formation"), make<Box<int>>(integer(entry, "status")));
}

void ClanCompetitionModel::onClanBatterListInfoCb(const Json::Value& data) {
  autoUp = {integer(data, "joinType"), integer(data, "joinLevel")};
  readBatters(batterDic, data, false);
}

bool ClanCompetitionModel::clanBatterPLayers(int formation, const std::vector<std::string>& uids, Call<> done) {
  std::string joined;
  // Puts "#" between the uids, in the order given: "a", "b", "c" become "a#b#c". An empty vector
  // sends an empty text.
  for (const std::string& uid : uids) joined += (joined.empty() ? "" : "#") + uid;
  return post(1984, {{"formation", formation}, {"lineUpUid", joined}}, done);
}
