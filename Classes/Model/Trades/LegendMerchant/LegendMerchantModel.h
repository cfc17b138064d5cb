#pragma once
#include "Net/BaseModel.h"

// What the merchant wants at one place.
struct LRGoodsVo : BaseObject {
  enum Status { Open = 0, Complete = 1 };
  FIELD(int, GoodsId)  // of the place
  FIELD(std::string, Desc)
  FIELD(int, Num)       // the club has so many of them
  FIELD(int, LimitNum)  // the place takes so many
  FIELD(int, Type)      // 0: those of "prop"; else the player chooses among a kind
  FIELD(int, PropType)  // the kind of goods
  FIELD(int, Star)      // these two: of equipment
  FIELD(int, Category)
  FIELD(int, Status)
  FIELD(int, Score)    // for each
  FIELD(int, Diamond)  // for each that is paid instead
  FIELD(int, CostNum)  // handed in so far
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
  FIELD(int, Diamond)  // the club's
  FIELD(int, ChooseId)
  Dictionary<LRGoodsVo> goodsDic;
  Dictionary<LRAwardVo> awardsDic;
};

// The legend's merchant takes equipment, pieces and items, and pays with score.
class LegendMerchantModel : public BaseModel {
 public:
  enum Way { Goods = 1, Diamonds = 2 };
  Ref<LegendRerchantVo> merchantVo;
  Dictionary<GoodsExVo> tradePropDic;  // what a trade has taken

  bool getMainInfo(int activityId, Call<> done) {
    return post(2024, {{"activityId", activityId}}, &LegendMerchantModel::onGetMianInfoCb, done);
  }
  // "eqId": the chosen piece, or "0"; "" with diamonds.
  bool getTrade(int activityId, int goodsId, Way way, const std::string& eqId, Call<> done) {
    return post(2025, {{"activityId", activityId}, {"goodsId", goodsId}, {"type", int{way}}, {"eqId", eqId}},
                &LegendMerchantModel::onGetTradeCb, done);
  }

 private:
  void onGetMianInfoCb(const Json::Value& data) { parseMainData(data); }
  void onGetTradeCb(const Json::Value& data);
  void parseMainData(const Json::Value& data);
};
