/*
 * Reads the exchange offer with its goods, and the result of an exchange, which may bring a newer
 * state of the same offer.
 */
#include "Model/Offers/Recharge/RechargeForGiftModel.h"

#include "Model/Readers/OneGoods.h"

void RechargeForGiftModel::parseMainData(const Json::Value& data) {
  static constexpr FieldOf<RechargeForGiftVo> kInfo[] = {FIELDS(RechargeForGiftVo, Score, UserScore, CountDown)};
  static constexpr FieldOf<RFGGoodsVo> kGoods[] = {{"getNum", &RFGGoodsVo::mNum},
                                                   {"vipLevel", &RFGGoodsVo::mVip},
                                                   FIELDS(RFGGoodsVo, GoodsId, PropName, Demand, MaxNum)};
  // A new object for each response, so goods of an earlier one cannot mix with these.
  mainInfo = make<RechargeForGiftVo>();
  read(*mainInfo, data, kInfo);
  for (const Json::Value& entry : list(data, "goodsList")) {
    const auto goods = make<RFGGoodsVo>();
    read(*goods, entry, kGoods);
    *goods->prop = *readOneGoods(member(entry, "prop"));
    mainInfo->goodsDic.set(mainInfo->goodsDic.count(), goods);
  }
}

void RechargeForGiftModel::onGetDuihuanCb(const Json::Value& data) {
  // An exchange response without a "mainInfo" object leaves the offer as it was, instead of
  // replacing it with an empty one.
  if (const Json::Value& info = member(data, "mainInfo"); info.isObject()) parseMainData(info);
  parseCommonAward(member(data, "propList"), awardDic);
}
