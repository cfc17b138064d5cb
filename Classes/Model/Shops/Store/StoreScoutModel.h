#pragma once
#include "Net/BaseModel.h"

// One of the scout's offers.
struct ScoutGoodsVo : BaseObject {
  enum { kCoins = 1, kDiamonds = 2 };
  FIELD(int, GoodsId)  // id of the offer, by which it is bought
  FIELD(int, PriceType)
  FIELD(int, Price)
  FIELD(int, DiscountPrice)  // price to pay
  FIELD(int, BuyStatus)      // above 0: bought
  Dictionary<GoodsExVo> propDic;
};

// The scout's shop, whose discount the player draws.
class StoreScoutModel : public BaseModel {
 public:
  FIELD(int, Discount)  // 0: not drawn yet
  FIELD(long long, RemainTime)
  Dictionary<ScoutGoodsVo> goodsDic;  // by index

  bool getScoutInfo(Call<> done) { return post(1774, &StoreScoutModel::onGetScoutInfoCb, done, Asking); }
  bool drawDiscount(Call<> done) { return post(1775, &StoreScoutModel::onGetScoutInfoCb, done); }
  bool buyItem(int goodsId, Call<> done) {
    return post(1776, {{"goodsId", goodsId}}, &StoreScoutModel::onBuyItemCb, done);
  }

 private:
  void onGetScoutInfoCb(const Json::Value& data);
  void onBuyItemCb(const Json::Value& data);
};
