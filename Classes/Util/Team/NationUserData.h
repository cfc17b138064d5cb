#pragma once
#include "Util/Team/SquadData.h"

// The national team.
class NationUserData : public SquadData {
 public:
  static NationUserData* getInstance() { return single<NationUserData>(); }

  FIELD(int, PromoteMeleeSyncFlag)  // 1: its line-up is that of the promotion melee, with commands of its own
};
