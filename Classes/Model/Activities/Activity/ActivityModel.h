#pragma once
#include "Data/Records/ActivitySwitchVo.h"
#include "Net/BaseModel.h"

// Which activities are open.
class ActivityModel : public BaseModel {
 public:
  FIELD(int, AnniversaryStatus)
  Dictionary<ActivitySwitchVo> switchDic;  // by type

  bool getActivitySwitches(Call<> done) { return post(1131, &ActivityModel::getActivitySwitchesCb, done); }
  // The "activityList" of an answer, in place of what was there.
  static void readSwitches(const Json::Value& data, Dictionary<ActivitySwitchVo>& byType);

 private:
  void getActivitySwitchesCb(const Json::Value& data);
};
