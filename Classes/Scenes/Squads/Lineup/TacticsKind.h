#pragma once
#include "Model/Squads/Lineup/TacticsModel.h"

// How the tactics of a squad are loaded and saved.
struct TacticsKind {
  bool (TacticsModel::*load)(Call<>) = nullptr;
  bool (TacticsModel::*save)(const TacticsAttInfoTwoVo&, int luaMatchStatus, Call<>) = nullptr;
  void (*loaded)(const TacticsModel&) = nullptr;
  void (*saved)(const TacticsModel&) = nullptr;
  bool loadsOnce = false;  // otherwise they are loaded at every entry
};
