/*
 * Reads the days with their prizes, and the goods of a claim. Both responses need an awardList, or
 * the reader reports a failure.
 */
#include "Model/Offers/Funds/LuxurySignModel.h"

void LuxurySignModel::onGetSignInDataCb(const Json::Value& data) {
  static constexpr FieldOf<LuxurySignModel> kHead[] = {{"count", &LuxurySignModel::mReached},
                                                       FIELDS(LuxurySignModel, AwardNum, RemainingTime, SumMoney)};
  static constexpr FieldOf<LuxurySignVo> kDay[] = {FIELDS(LuxurySignVo, Day, AwardStatus)};
  read(*this, data, kHead);
  // The head is already stored by now. An empty list is no failure and adds no days.
  if (member(data, "awardList").isNull()) return void(fail("eee"));
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto day = make<LuxurySignVo>();
    read(*day, entry, kDay);
    Dictionary<GoodsExVo> prizes;
    parseCommonAward(member(entry, "propList"), prizes);
    // Only the first prize is kept; without one, the day keeps its default goods.
    if (GoodsExVo* first = prizes.first()) day->prop = Ref(first);
    signList.push_back(day);
  }
}

void LuxurySignModel::onGetSignInActionCb(const Json::Value& data) {
  if (member(data, "awardList").isNull()) return void(fail("list error"));
  parseCommonAward(member(data, "awardList"), awardDic);
}
