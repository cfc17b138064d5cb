/*
 * Turns the answers about the scout's shop into its discount, remaining time and offers; loading
 * the shop and drawing the discount share one reader, while a purchase only updates balances.
 */
#include "Model/Shops/Store/StoreScoutModel.h"

#include "Model/Readers/Balances.h"

void StoreScoutModel::onGetScoutInfoCb(const Json::Value& data) {
  static constexpr FieldOf<ScoutGoodsVo> kOffer[] = {FIELDS(ScoutGoodsVo, PriceType, Price, DiscountPrice),
                                                     {"id", &ScoutGoodsVo::mGoodsId},
                                                     {"status", &ScoutGoodsVo::mBuyStatus}};
  setDiscount(integer(data, "discount"));
  setRemainTime(integer(data, "countDown"));
  for (const Json::Value& entry : list(data, "goodsList")) {
    // The current count serves as the next index: 0 for the first offer in an empty dictionary,
    // then 1.
    ScoutGoodsVo& offer = goodsDic.need(goodsDic.count());
    read(offer, entry, kOffer);
    parseCommonAward(list(entry, "propList"), offer.propDic);
  }
}

void StoreScoutModel::onBuyItemCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)}); }
