#pragma once
#include "Model/Leagues/Ladder/LadderPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startLadderMatch(Node* screen, Call<LadderPvpModel&> done) {
  return MatchCommon::start({.type = MatchType::Ladder,
                             .luaTypeName = "ladder",
                             .away = {{names::kClub[0], {names::Nick}, {names::Nick}}},
                             .marksAll = false},
                            {screen, done}, &LadderPvpModel::match);
}
