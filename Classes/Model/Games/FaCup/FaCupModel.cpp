/*
 * Reads the cup's state, prize tables and rankings. Prize tables and rankings name their type, and
 * that type, not the order in the answer, decides where each one is stored.
 */
#include "Model/Games/FaCup/FaCupModel.h"

void FaCupModel::onGameInfoCb(const Json::Value& data) {
  constexpr FieldOf<FaCupModel> kInfo[] = {FIELDS(FaCupModel, ActivityStatus, RemainingTime, BadgeStatus)};
  read(*this, data, kInfo);
}

void FaCupModel::onAwardInfoCb(const Json::Value& data) {
  for (const Json::Value& table : list(data, "rankAwardList")) {
    const int type = integer(table, "type");
    // Type 1 fills awardDic1 and type 2 awardDic2; a table of another type, such as 3, is passed
    // over.
    if (type == 1 || type == 2) readRankAwards(list(table, "awardList"), type == 1 ? awardDic1 : awardDic2);
  }
}

void FaCupModel::onRankInfoCb(const Json::Value& data) {
  constexpr FieldOf<FaRankListVo> kRanking[] = {FIELDS(FaRankListVo, Type, StartTime, EndTime, MyRank, MyScore)};
  for (const Json::Value& entry : list(data, "list")) {
    const auto ranking = make<FaRankListVo>();
    read(*ranking, entry, kRanking);
    readGameRanks(list(entry, "rankList"), "propList", ranking->rankList);
    ranks.set(ranking->getType(), ranking);
  }
}
