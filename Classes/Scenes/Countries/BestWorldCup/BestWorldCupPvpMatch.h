/*
 * Starts this cup's match through the shared MatchCommon, giving it the screen, the callback and
 * the model's request.
 */
#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startBestWorldCupPvpMatch(Node* screen, Call<BestWorldCupPvpModel&> done) {
  return MatchCommon::start({.luaTypeName = "bestworldcuppvp", .failure = MatchKind::CallAndText}, {screen, done},
                            &BestWorldCupPvpModel::match);
}
