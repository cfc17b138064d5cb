#pragma once
#include "Net/BaseModel.h"

struct RFGGoodsVo : BaseObject {
  FIELD(int, GoodsId)
  FIELD(std::string, PropName)
  FIELD(int, Demand)  // price of one piece in points
  FIELD(int, Num)     // number already exchanged
  FIELD(int, MaxNum)
  FIELD(int, Vip)  // VIP level that the goods need
  const Ref<GoodsExVo> prop = make<GoodsExVo>();
};

struct RechargeForGiftVo : BaseObject {
  FIELD(int, Score)
  FIELD(int, UserScore)  // points that the club can spend
  FIELD(int, CountDown)
  Dictionary<RFGGoodsVo> goodsDic;  // by index
};

// Requests for the goods that the club gets for the points from recharging.
class RechargeForGiftModel : public BaseModel {
 public:
  Ref<RechargeForGiftVo> mainInfo;  // null if the response has no data
  Dictionary<GoodsExVo> awardDic;   // goods of an exchange

  bool getMainInfo(int activityId, Call<> done) {
    return post(2022, {{"activityId", activityId}}, &RechargeForGiftModel::parseMainData, done);
  }
  bool duihuan(int activityId, int goodsId, int goodsNum, Call<> done) {
    return post(2023, {{"activityId", activityId}, {"goodsId", goodsId}, {"goodsNum", goodsNum}},
                &RechargeForGiftModel::onGetDuihuanCb, done);
  }

 private:
  void parseMainData(const Json::Value& data);
  void onGetDuihuanCb(const Json::Value& data);
};
