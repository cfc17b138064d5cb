#pragma once
#include "Net/BaseModel.h"

// A chest that activity points open.
struct ActiveAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, SumMoney)     // the points that it needs
  FIELD(int, AwardStatus)  // 0 locked, 1 ready, 2 taken
  Dictionary<GoodsExVo> goods;
};

class ActivityActiveModel : public BaseModel {
 public:
  FIELD(int, RemainingTime)          // seconds until the points are void
  FIELD(int, PropNum)                // the points
  Dictionary<ActiveAwardVo> awards;  // by place, from 1
  Dictionary<GoodsExVo> claimedGoods;

  bool getActivityInfo(int activityId, Call<> done) {
    return post(1601, {{"activityId", activityId}}, &ActivityActiveModel::onGetActivityInfoCb, done);
  }
  bool getAward(int activityId, int id, Call<> done) {
    return post(1602, {{"activityId", activityId}, {"id", id}}, &ActivityActiveModel::onGetAwardCb, done);
  }

 private:
  void onGetActivityInfoCb(const Json::Value& data);
  void onGetAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), claimedGoods); }
};
