#pragma once
#include "Net/BaseModel.h"

// Requests for a reward for being in the game at certain times of the day.
class ActivityOnTimeGatherModle : public BaseModel {
 public:
  enum Status { Closed = 0, Taken = 1, Ready = 2 };

  FIELD(int, Status)         // of the current time window
  FIELD(int, RemainingTime)  // seconds until the next window while this one is closed; 0: it was the last one
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  Dictionary<GoodsExVo> awardDic;

  bool getActivityInfo(int activityId, Call<> done) {
    return post(1706, {{"activityId", activityId}}, &ActivityOnTimeGatherModle::onGetActivityInfoCb, done);
  }
  bool getAward(int activityId, Call<> done) { return post(1707, {{"activityId", activityId}}, done); }

 private:
  void onGetActivityInfoCb(const Json::Value& data) {
    using Model = ActivityOnTimeGatherModle;
    static constexpr FieldOf<Model> kWindow[] = {{"remainTime", &Model::mRemainingTime},
                                                 FIELDS(Model, Status, StartTime, EndTime)};
    read(*this, data, kWindow);
    parseCommonAward(member(data, "list"), awardDic);
  }
};
