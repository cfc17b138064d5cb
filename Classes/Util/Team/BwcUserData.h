#pragma once
#include "Util/Team/SquadData.h"

// The squad of the best world cup.
class BwcUserData : public SquadData {
 public:
  static BwcUserData* getInstance() { return single<BwcUserData>(); }
};
