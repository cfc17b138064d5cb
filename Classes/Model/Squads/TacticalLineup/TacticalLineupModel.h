#pragma once
#include "Model/Squads/Lineup/SquadLineupModel.h"

// The lineup of the tactical campaign. What is loaded goes into HonourUserData.
struct TacticalLineupModel : SquadLineupModel {
  static const LineupRequests kRequests;
};
