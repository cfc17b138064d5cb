/*
 * Starts a nation cup match through MatchCommon and returns the result of that call.
 */
#pragma once
#include "Model/Countries/Nation/NationPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startNationPvpMatch(Node* screen, Call<NationPvpModel&> done) {
  return MatchCommon::start({.luaTypeName = "nationmatch"}, {screen, done}, &NationPvpModel::match);
}
