#include "Model/Leagues/CrossServer/CrossServerModel.h"

#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/notifications.h"

namespace {

constexpr FieldOf<CrossServerSeason> kKuafuSeason[] = {FIELDS(CrossServerSeason, Fall, MatchStatus, KuafuStatus),
                                                       {"xzGroup", &CrossServerSeason::mXiaozuGroup},
                                                       {"ttGroup", &CrossServerSeason::mTaotaiGroup}};
constexpr FieldOf<CrossServerRuweiVo> kQualifier[] = {FIELDS(CrossServerRuweiVo, HomeName, HomeUid, HomeSid, HomeScore),
                                                      {"kuafuWeek", &CrossServerRuweiVo::mLun},
                                                      {"visitingName", &CrossServerRuweiVo::mAwayName},
                                                      {"visitingUid", &CrossServerRuweiVo::mAwayUid},
                                                      {"visitingSid", &CrossServerRuweiVo::mAwaySid},
                                                      {"visitingScore", &CrossServerRuweiVo::mAwayScore}};
constexpr FieldOf<CrossServerRankVo> kRankedClub[] = {FIELDS(CrossServerRankVo, ServerId, TeamName),
                                                      {"kid", &CrossServerRankVo::mId},
                                                      {"name", &CrossServerRankVo::mServerName}};
constexpr FieldOf<MatchKuafuVo> kKuafuMatch[] = {
    FIELDS(MatchKuafuVo, MatchDate, MatchId, HomeUid, HomeName, HomeIcon, HomeScore, HomeSid),
    {"visitingUid", &MatchKuafuVo::mAwayUid},
    {"visitingName", &MatchKuafuVo::mAwayName},
    {"visitingIcon", &MatchKuafuVo::mAwayIcon},
    {"visitingScore", &MatchKuafuVo::mAwayScore},
    {"visitingSid", &MatchKuafuVo::mAwaySid}};
constexpr FieldOf<MatchKuafuVo> kInGroup[] = {{"time", &MatchKuafuVo::mMatchTime}, {"status", &MatchKuafuVo::mMyMatch}};
constexpr FieldOf<MatchKuafuVo> kInKnockOut[] = {FIELDS(MatchKuafuVo, MatchName, MatchTime)};

Ref<MatchKuafuVo> readKuafuMatch(const Json::Value& entry, Fields<MatchKuafuVo> ofStage) {
  const auto match = make<MatchKuafuVo>();
  read(*match, entry, kKuafuMatch);
  read(*match, entry, ofStage);
  return match;
}

Ref<MatchKuafuVo> readKnockOutMatch(const Json::Value& entry) { return readKuafuMatch(entry, kInKnockOut); }

}  // namespace

void CrossServerModel::onGetCrossServerInfo(const Json::Value& data) { read(season, data, kKuafuSeason); }

void CrossServerModel::onGetRankList(const Json::Value& data) {
  if (!competition::has(data, "rankList")) return void(fail());
  readList(serverRankDic, list(data, "rankList"), kRankedClub);
}

void CrossServerModel::onGetRuweiInfo(const Json::Value& data) {
  setMatchRuweiStatus(integer(data, "matchStatus"));
  setDayTime(text(data, "dayTime"));
  if (!competition::has(data, "matchList")) return void(fail());
  readList(ruweiDic, list(data, "matchList"), kQualifier);
}

void CrossServerModel::onGetXiaozuInfo(const Json::Value& data) {
  if (!competition::has(data, "rankList")) return void(fail());
  xiaozuRankDic.clear();
  for (const Json::Value& entry : list(data, "rankList")) {
    const auto row = make<MatchKuafuRankVo>();
    competition::readTableRow(entry, *row);
    row->setTeamSid(integer(entry, "teamSid"));
    xiaozuRankDic.set(row->getRank(), row);
  }
  if (!competition::has(data, "matchList")) return void(fail());
  xiaozuMatchDic.clear();
  for (const Json::Value& entry : list(data, "matchList"))
    xiaozuMatchDic.set(xiaozuMatchDic.count(), readKuafuMatch(entry, kInGroup));
}

void CrossServerModel::onGetTaotaiInfo(const Json::Value& data) {
  competition::readPlaces(data, taotaiDic, readKnockOutMatch);
}

void CrossServerModel::onGetJuesaiInfo(const Json::Value& data) {
  constexpr int kMatches = 2;
  competition::readPlaces(data, juesaiDic, readKnockOutMatch, kMatches);
  if (juesaiDic.count() < kMatches) fail();
}

void CrossServerModel::onGetKuafuChamList(const Json::Value& data) {
  if (competition::has(data, "teamList")) {
    user().crossServerChampionDic.clear();
    for (const Json::Value& entry : list(data, "teamList")) {
      const std::string team = text(entry, "teamUid");
      user().crossServerChampionDic.set(team.empty() ? "0-0" : team, make<Box<int>>(1));
    }
    user().getSelfCrosSerChamStatus(true);
  }
  notifications::post("teaminfo");
}
