/*
 * Starts a match through the model's match request and passes done the answering model.
 */
#pragma once
#include "Model/Countries/TopMatch/WorldCupTopPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startWorldCupTopPvpMatch(Node* screen, Call<WorldCupTopPvpModel&> done) {
  return MatchCommon::start({.luaTypeName = "wctopmatch"}, {screen, done}, &WorldCupTopPvpModel::match);
}
