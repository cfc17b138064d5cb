#include "Model/Leagues/Competition/CompetitionReader.h"

#include "Net/BaseModel.h"

namespace competition {
namespace {

constexpr FieldOf<LeagueResultVo> kResult[] = {FIELDS(LeagueResultVo, MatchId, HomeName, HomeUid, HomeScore, HomeIcon),
                                               {"status", &LeagueResultVo::mMyMatch},
                                               {"time", &LeagueResultVo::mMatchTime},
                                               {"visitingName", &LeagueResultVo::mAwayName},
                                               {"visitingUid", &LeagueResultVo::mAwayUid},
                                               {"visitingScore", &LeagueResultVo::mAwayScore},
                                               {"visitingIcon", &LeagueResultVo::mAwayIcon}};
constexpr FieldOf<LeagueRankVo> kRowNumbers[] = {
    FIELDS(LeagueRankVo, Rank, TeamName, Score), {"win", &LeagueRankVo::mTotalWin},
    {"draw", &LeagueRankVo::mTotalDraw},         {"fail", &LeagueRankVo::mTotalLose},
    {"goal", &LeagueRankVo::mTotalGoal},         {"fumble", &LeagueRankVo::mTotalShiQiu},
    {"clean", &LeagueRankVo::mNetGoal}};
constexpr FieldOf<LeagueRankVo> kRowClub[] = {FIELDS(LeagueRankVo, Privilege, TeamIcon, LeagueRank),
                                              {"uid", &LeagueRankVo::mTeamUid}};
constexpr FieldOf<MatchCupZuxieVo> kSides[] = {
    FIELDS(MatchCupZuxieVo, HomeName, HomeIcon, HomeScore, VisitingName, VisitingIcon, VisitingScore, Id, MatchId)};
constexpr FieldOf<MatchCupZuxieVo> kDates[] = {FIELDS(MatchCupZuxieVo, MatchName, MatchDate, MatchTime)};
constexpr FieldOf<MatchCupGuanjunVo> kTie[] = {
    FIELDS(MatchCupGuanjunVo, HomeName, HomeIcon, VisitingName, VisitingIcon),
    FIELDS(MatchCupGuanjunVo, MatchDate1, MatchTime1, HomeScore1, VisitingScore1, MatchId1),
    FIELDS(MatchCupGuanjunVo, MatchDate2, MatchTime2, HomeScore2, VisitingScore2, MatchId2),
    FIELDS(MatchCupGuanjunVo, MatchDate3, MatchTime3, HomeScore3, VisitingScore3, MatchId3)};

std::string uidOf(const Json::Value& entry, const char* name) {
  return member(entry, name).isNull() ? "0" : text(entry, name);
}

template <class R>
Ref<R> withUids(const Json::Value& entry, Fields<R> fields) {
  const auto record = make<R>();
  read(*record, entry, fields);
  record->setHomeUid(uidOf(entry, "homeUid"));
  record->setVisitingUid(uidOf(entry, "visitingUid"));
  return record;
}

}  // namespace

bool has(const Json::Value& object, const char* name) {
  return object.isObject() && object.isMember(name) && !(object[name].isNumeric() && real(object[name]) == 0);
}

void readSchedule(const Json::Value& weeks, Dictionary<LeagueSchedulerVo>& byWeek, Entries entries) {
  byWeek.clear();
  for (const Json::Value& weekEntry : weeks) {
    const auto week = make<LeagueSchedulerVo>();
    week->setWeek(integer(weekEntry, "week"));
    for (const Json::Value& entry : list(weekEntry, "matchList")) {
      LeagueResultVo& result = week->matchDic.need(week->matchDic.count());
      read(result, entry, kResult);
      if (entries != Entries::Bare) result.setId(integer(entry, "id"));
      if (entries == Entries::WithIdAndDate) result.setMatchDate(text(entry, "matchDate"));
    }
    byWeek.set(week->getWeek(), week);
  }
}

void readTable(const Json::Value& rows, Dictionary<LeagueRankVo>& byRank, Rows kind) {
  byRank.clear();
  for (const Json::Value& entry : rows) {
    const auto row = make<LeagueRankVo>();
    readTableRow(entry, *row, kind);
    byRank.set(row->getRank(), row);
  }
}

void readTableRow(const Json::Value& entry, LeagueRankVo& row, Rows kind) {
  read(row, entry, kRowNumbers);
  if (kind != Rows::WithClubs) return;
  read(row, entry, kRowClub);
  readList(row.honorDic, list(entry, "honorList"), kHonourInfo, &HonourInfoVo::mId);
}

Ref<MatchCupZuxieVo> readSides(const Json::Value& entry) { return withUids<MatchCupZuxieVo>(entry, kSides); }

Ref<MatchCupZuxieVo> readCupMatch(const Json::Value& entry) {
  const Ref<MatchCupZuxieVo> match = readSides(entry);
  read(*match, entry, kDates);
  return match;
}

Ref<MatchCupGuanjunVo> readCupTie(const Json::Value& entry) { return withUids<MatchCupGuanjunVo>(entry, kTie); }

void readAwards(const Json::Value& bands, Dictionary<MatchCupZuxieAwardVo>& byLevel, const char* level) {
  byLevel.clear();
  for (const Json::Value& entry : bands) {
    const auto band = make<MatchCupZuxieAwardVo>();
    band->setLevel(integer(entry, level));
    BaseModel::parseCommonAward(list(entry, "awardList"), band->awardArray);
    for (auto [place, goods] : band->awardArray) goods.setId(place);
    byLevel.set(band->getLevel(), band);
  }
}

}  // namespace competition
