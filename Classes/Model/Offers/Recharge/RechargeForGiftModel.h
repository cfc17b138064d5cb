#pragma once
#include "Net/BaseModel.h"

struct RFGGoodsVo : BaseObject {
  FIELD(int, GoodsId)
  FIELD(std::string, PropName)
  FIELD(int, Demand)  // the price of one, in points
  FIELD(int, Num)     // exchanged so far
  FIELD(int, MaxNum)
  FIELD(int, Vip)  // the level that it needs
  const Ref<GoodsExVo> prop = make<GoodsExVo>();
};

struct RechargeForGiftVo : BaseObject {
  FIELD(int, Score)
  FIELD(int, UserScore)  // points to spend
  FIELD(int, CountDown)
  Dictionary<RFGGoodsVo> goodsDic;  // by place
};

// Goods for the points that recharging brings.
class RechargeForGiftModel : public BaseModel {
 public:
  Ref<RechargeForGiftVo> mainInfo;  // none when the answer does not tell
  Dictionary<GoodsExVo> awardDic;   // exchanged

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
