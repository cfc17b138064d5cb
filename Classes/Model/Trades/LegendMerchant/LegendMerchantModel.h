#pragma once
#include "Net/BaseModel.h"

// One of the merchant's places, with the goods that he wants there.
struct LRGoodsVo : BaseObject {
  enum Status { Open = 0, Complete = 1 };
  FIELD(int, GoodsId)  // id of the place
  FIELD(std::string, Desc)
  FIELD(int, Num)       // number of fitting goods that the club has
  FIELD(int, LimitNum)  // number of goods that the place takes
  FIELD(int, Type)      // 0: exactly the goods in "prop"; otherwise the player chooses goods of a kind
  FIELD(int, PropType)  // type of the wanted goods
  FIELD(int, Star)      // of the wanted equipment, like Category
  FIELD(int, Category)
  FIELD(int, Status)
  FIELD(int, Score)    // score for each piece
  FIELD(int, Diamond)  // price of each piece that is paid with diamonds instead
  FIELD(int, CostNum)  // number of goods already handed in
  Ref<GoodsExVo> prop = make<GoodsExVo>();

  long long missing() const { return mLimitNum > mCostNum ? 1LL * mLimitNum - mCostNum : 0; }
};

struct LRAwardVo : BaseObject {
  FIELD(int, Status)  // 1: reached
  FIELD(std::string, Desc)
  Dictionary<GoodsExVo> awardPropDic;
};

struct LegendRerchantVo : BaseObject {
  FIELD(int, CountDown)  // seconds
  FIELD(int, Score)
  FIELD(int, Diamond)  // the club's diamonds
  FIELD(int, ChooseId)
  Dictionary<LRGoodsVo> goodsDic;
  Dictionary<LRAwardVo> awardsDic;
};

// Requests for the legend's merchant, who takes equipment, pieces and items, and pays with score.
class LegendMerchantModel : public BaseModel {
 public:
  enum Way { Goods = 1, Diamonds = 2 };
  Ref<LegendRerchantVo> merchantVo;
  Dictionary<GoodsExVo> tradePropDic;  // goods that a trade has taken from the club

  bool getMainInfo(int activityId, Call<> done) {
    return post(2024, {{"activityId", activityId}}, &LegendMerchantModel::onGetMianInfoCb, done);
  }
  // "eqId" is the id of the chosen goods, or "0". For a payment with diamonds it is empty.
  bool getTrade(int activityId, int goodsId, Way way, const std::string& eqId, Call<> done) {
    return post(2025, {{"activityId", activityId}, {"goodsId", goodsId}, {"type", int{way}}, {"eqId", eqId}},
                &LegendMerchantModel::onGetTradeCb, done);
  }

 private:
  void onGetMianInfoCb(const Json::Value& data) { parseMainData(data); }
  void onGetTradeCb(const Json::Value& data);
  void parseMainData(const Json::Value& data);
};
