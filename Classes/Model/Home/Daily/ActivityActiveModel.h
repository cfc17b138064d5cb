#pragma once
#include "Net/BaseModel.h"

// A chest that is opened with activity points.
struct ActiveAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, SumMoney)     // points that the chest needs
  FIELD(int, AwardStatus)  // 0: locked, 1: can be claimed, 2: claimed
  Dictionary<GoodsExVo> goods;
};

class ActivityActiveModel : public BaseModel {
 public:
  FIELD(int, RemainingTime)          // seconds until the points expire
  FIELD(int, PropNum)                // number of points
  Dictionary<ActiveAwardVo> awards;  // by index, from 1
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
