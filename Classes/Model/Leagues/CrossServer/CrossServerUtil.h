#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"

// Loads the cross-server champions once a week.
class CrossServerUtil : public Object {
 public:
  static CrossServerUtil* getInstance();
  void syncCrossServerChamDic();
  void purgeSelf() { cham_.drop(); }

 private:
  void onSyncCrossServerChamDicCb(CrossServerModel& model);
  Pending<CrossServerModel> cham_;
};
