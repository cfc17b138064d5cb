#pragma once
#include "Data/Records/ActivitySwitchVo.h"
#include "Net/BaseModel.h"

// Requests the list of open activities.
class ActivityModel : public BaseModel {
 public:
  FIELD(int, AnniversaryStatus)
  Dictionary<ActivitySwitchVo> switchDic;  // by type

  bool getActivitySwitches(Call<> done) { return post(1131, &ActivityModel::getActivitySwitchesCb, done); }
  // Replaces "byType" with the "activityList" of a response.
  static void readSwitches(const Json::Value& data, Dictionary<ActivitySwitchVo>& byType);

 private:
  void getActivitySwitchesCb(const Json::Value& data);
};
