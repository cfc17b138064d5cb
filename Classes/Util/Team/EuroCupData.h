#pragma once
#include "Util/Team/SquadData.h"

// The squad of the euro cup. Its players wear equipment of their own: getPid2().
class EuroCupData : public SquadData {
 public:
  static EuroCupData* getInstance() { return single<EuroCupData>(); }
};
