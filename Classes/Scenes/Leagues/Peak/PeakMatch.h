#pragma once
#include "Model/Leagues/Peak/PeakPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startPeakMatch(Node* screen, Call<PeakPvpModel&> done) {
  return MatchCommon::start({.type = MatchType::Peak, .luaTypeName = "peak", .marksAll = false}, {screen, done},
                            &PeakPvpModel::match);
}
