#pragma once
#include "Data/Records/ActivitySwitchVo.h"

// The activities that are open now, and which of them the player has not looked at today.
class ActivityUtil : public Object {
 public:
  static ActivityUtil* getInstance();
  void purgeSelf() { *this = ActivityUtil(); }

  bool isOpen(int type) const { return activityDic.has(type); }
  int getActivityStatus(int type) const;  // 1: shows a red dot
  void setSeen(int type);                 // no red dot for the rest of the day

  void renew(const Dictionary<ActivitySwitchVo>& open) {
    activityDic = open;
    needRefresh = 0;
  }

  Dictionary<ActivitySwitchVo> activityDic;  // by type, in the server's order
  int needRefresh = 0;                       // 1: has to be loaded again before it is shown
};
