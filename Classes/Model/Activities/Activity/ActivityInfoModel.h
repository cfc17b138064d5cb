#pragma once
#include "Net/BaseModel.h"

// The data that most activities have in common. Activities that are played on another screen have no other data.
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
