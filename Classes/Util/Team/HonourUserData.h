#pragma once
#include "Util/Team/SquadData.h"

// The squad of the tactical campaign.
class HonourUserData : public SquadData {
 public:
  static HonourUserData* getInstance() { return single<HonourUserData>(); }

  void clubPlayerChanged(const Player&) override {}  // its cards are not the club's
};
