/*
 * Parses the responses on achievements: the summary with its categories, the details of one
 * category, the claimed awards and the ranking. The results stay in the model for the screens to
 * use.
 */
#include "Model/Collections/Achieve/AchieveModel.h"

void AchieveModel::infoCb(const Json::Value& data) {
  static constexpr FieldOf<AchieveModel> kSummary[] = {FIELDS(AchieveModel, Level, Score, LevelPer)};
  static constexpr FieldOf<AchieveInfoVo> kCategory[] = {FIELDS(AchieveInfoVo, Type, Point, Percent, AwardStatus)};
  read(*this, data, kSummary);
  readList(infoDic, list(data, "list"), kCategory, &AchieveInfoVo::mType);
}

void AchieveModel::detalsInfoCb(const Json::Value& data) {
  static constexpr FieldOf<AchieveDetailsVo> kDetails[] = {
      FIELDS(AchieveDetailsVo, Id, Title, Desc, Score, NewCount, Count, AwardStatus)};
  // The props nested in each entry need their own parser, so this loop takes the place of
  // readList().
  for (const Json::Value& entry : list(data, "list")) {
    const auto details = make<AchieveDetailsVo>();
    read(*details, entry, kDetails);
    parseCommonAward(list(entry, "propList"), details->propDic);
    detailsDic.set(details->getId(), details);
  }
}

// Serves both ways to claim, detalsAward() and detalsOverAward().
void AchieveModel::detalsAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), awardDic); }

void AchieveModel::rankCb(const Json::Value& data) {
  static constexpr FieldOf<AchieveRankVo> kRank[] = {FIELDS(AchieveRankVo, Rank, Icon, Uid, TeamName, Level, Score)};
  mMyRank = integer(data, "myRank");
  readList(rankDic, list(data, "rankList"), kRank);
}
