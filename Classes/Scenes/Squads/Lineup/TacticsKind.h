#pragma once
#include "Model/Squads/Lineup/TacticsModel.h"

// Where a squad keeps its tactics.
struct TacticsKind {
  bool (TacticsModel::*load)(Call<>) = nullptr;
  bool (TacticsModel::*save)(const TacticsAttInfoTwoVo&, int luaMatchStatus, Call<>) = nullptr;
  void (*loaded)(const TacticsModel&) = nullptr;
  void (*saved)(const TacticsModel&) = nullptr;
  bool loadsOnce = false;  // else whenever the page enters
};
