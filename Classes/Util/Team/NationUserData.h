#pragma once
#include "Util/Team/SquadData.h"

// The national team.
class NationUserData : public SquadData {
 public:
  static NationUserData* getInstance() { return single<NationUserData>(); }

  void purgeSelf() override {
    SquadData::purgeSelf();
    mMyStatus = mTimeStatus = mPromoteMeleeSyncFlag = 0;
  }

  FIELD(int, MyStatus)              // 0: the player has no national team
  FIELD(int, TimeStatus)            // the phase of the competition that it plays in
  FIELD(int, PromoteMeleeSyncFlag)  // 1: its line-up is that of the promotion melee, with commands of its own
};
