#pragma once
#include "Model/Squads/Lineup/SquadLineupModel.h"

// The lineup of the best world cup. What is loaded goes into BwcUserData.
struct BwcLineupModel : SquadLineupModel {
  static const LineupRequests kRequests;
};
