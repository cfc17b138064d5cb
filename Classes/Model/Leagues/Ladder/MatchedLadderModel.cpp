/*
 * Stores the ladder's responses in the model's public records, with tables that tie the records'
 * fields to the response. The main response is the richest: the phase, the tiers, the match logs
 * and the player's result with its goods come from it. Rankings, awards, the two clubs of a match
 * and purchases have their own callbacks and fields, and none of these changes mainInfo.
 */
#include "Model/Leagues/Ladder/MatchedLadderModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Totals.h"

namespace {

constexpr FieldOf<LadderMainInfo> kMainInfo[] = {FIELDS(LadderMainInfo, RemainingTime, MatchStatus, NewScore, NewRank,
                                                        RankDesc, MatchCount, MaxMatchCount, CountTime, BuyDiamond,
                                                        BuyCount, MaxBuyCount)};
constexpr FieldOf<LadderMatchLogVo> kLog[] = {FIELDS(LadderMatchLogVo, Type, WinNum, FailNum, MinScore, MaxScore)};
constexpr FieldOf<LadderResultVo> kResult[] = {FIELDS(LadderResultVo, MyRank, TeamName, Channel, Sid, TeamUid)};
constexpr FieldOf<LadderRankVo> kRank[] = {
    FIELDS(LadderRankVo, Rank, Uid, TeamName, Sid, Channel, Score, TypeDesc, Type)};
constexpr FieldOf<LadderAwardVo> kAward[] = {FIELDS(LadderAwardVo, Id, Name)};

}  // namespace

void MatchedLadderModel::onMainInfoCb(const Json::Value& data) {
  setActivityStatus(integer(data, "activiytStatus"));
  read(mainInfo, data, kMainInfo);
  readList(tierDic, member(data, "rankList"), kLadderTier);
  for (const Json::Value& entry : list(data, "matchLogList")) {
    // The log's own fields and its list of matches are read apart, as the table covers just the
    // plain fields; the log is then filed under its type.
    const auto log = make<LadderMatchLogVo>();
    read(*log, entry, kLog);
    readList(log->matchListDic, member(entry, "matchList"), kLadderMatch);
    logDic.set(log->getType(), log);
  }
  read(result, data, kResult);
  parseCommonAward(member(data, "propList"), result.propDic);
}

void MatchedLadderModel::onRankInfoCb(const Json::Value& data) {
  setMyRank(integer(data, "myRank"));
  readList(rankDic, member(data, "rankList"), kRank);
}

void MatchedLadderModel::onAwardInfoCb(const Json::Value& data) {
  const Json::Value& awards = member(data, "awardList");
  readList(awardDic, awards, kAward);
  // readList() numbers the awards by their index in awardList, so the key leads back to the entry
  // that holds the award's goods.
  for (auto [place, award] : awardDic)
    parseCommonAward(member(awards[static_cast<int>(place)], "propList"), award.propDic);
}

void MatchedLadderModel::onMatchCb(const Json::Value& data) {
  atkRoleVo = readLadderRole(data, "atk");
  defRoleVo = readLadderRole(data, "def");
}

void MatchedLadderModel::onBuyCb(const Json::Value& data) {
  // -1 keeps a total that is absent apart from a real total of 0.
  setMatchCount(totalIn(data, "matchCount").value_or(-1));
  setBuyCount(totalIn(data, "buyCount").value_or(-1));
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
