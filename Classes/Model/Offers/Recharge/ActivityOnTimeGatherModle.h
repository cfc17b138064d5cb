#pragma once
#include "Net/BaseModel.h"

// A reward for being there at the right time of the day.
class ActivityOnTimeGatherModle : public BaseModel {
 public:
  enum Status { Closed = 0, Taken = 1, Ready = 2 };

  FIELD(int, Status)         // of the present window
  FIELD(int, RemainingTime)  // while it is closed: to the next one; 0: it was the last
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
