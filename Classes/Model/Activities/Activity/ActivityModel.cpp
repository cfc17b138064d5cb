/*
 * Keeps the activity switches by type, so that a screen can look one up directly.
 */
#include "Model/Activities/Activity/ActivityModel.h"

void ActivityModel::readSwitches(const Json::Value& data, Dictionary<ActivitySwitchVo>& byType) {
  static constexpr FieldOf<ActivitySwitchVo> kSwitch[] = {FIELDS(ActivitySwitchVo, Id, Status, Type)};
  // Without this, an activity that is no longer in the list would keep its old switch.
  byType.clear();
  readList(byType, list(data, "activityList"), kSwitch, &ActivitySwitchVo::mType);
}

void ActivityModel::getActivitySwitchesCb(const Json::Value& data) {
  setAnniversaryStatus(integer(data, "anniversaryStatus"));
  readSwitches(data, switchDic);
}
