/*
 * Reads the discounted goods or the month card, each after the common head.
 */
#include "Model/Activities/Activity/ActivityDiscountModel.h"

void ActivityDiscountModel::onGetActivityInfoCb(const Json::Value& data) {
  static constexpr FieldOf<GoodsExVo> kPrices[] = {FIELDS(GoodsExVo, Price, DiscountPrice)};
  readHead(data);
  const Json::Value& entries = list(data, "propList");
  parseCommonAward(entries, propDic);
  // The prices need a second pass. The key is the index in the list, so the goods at place 2 read
  // entries[2].
  for (auto [place, goods] : propDic) read(goods, entries[static_cast<int>(place)], kPrices);
}

void ActivityDiscountModel::onGetMonthCardInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ActivityDiscountModel> kCard[] = {
      FIELDS(ActivityDiscountModel, RechargeId, Price, DayCount)};
  readHead(data);
  read(*this, data, kCard);
}
