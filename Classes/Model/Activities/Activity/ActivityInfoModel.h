#pragma once
#include "Net/BaseModel.h"

// What most activities tell of themselves; of those that are played elsewhere it is all.
class ActivityInfoModel : public BaseModel {
 public:
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, Jump)

  bool getActivityCareerInfo(int activityId, Call<> done) { return getHead(1177, activityId, done); }
  bool getActivityPeakInfo(int activityId, Call<> done) { return getHead(1747, activityId, done); }
  bool getActivityWorldRankInfo(int activityId, Call<> done) { return getHead(1254, activityId, done); }

 protected:
  void readHead(const Json::Value& data);

 private:
  bool getHead(int command, int activityId, Call<> done) {
    return post(command, {{"activityId", activityId}}, &ActivityInfoModel::readHead, done);
  }
};
