#pragma once
#include "Model/Squads/Lineup/SquadLineupModel.h"

// The lineup that a member fields for the clan. What is loaded goes into ClanUserData.
struct ClanLineupModel : SquadLineupModel {
  static const LineupRequests kRequests;
};
