#pragma once
#include "Model/Squads/Lineup/SquadLineupModel.h"

// The lineup of the nation, and that of the clan's melee. What is loaded goes into NationUserData.
struct NationLineupModel : SquadLineupModel {
  static const LineupRequests kRequests, kMeleeRequests;
};
