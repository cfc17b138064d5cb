/*
 * Starts a fierce PvP match through MatchCommon, which gets FiercePvpModel::match as its request.
 */
#pragma once
#include "Model/Matches/Fierce/FiercePvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startFirecePvpMatch(Node* screen, Call<FiercePvpModel&> done) {
  return MatchCommon::start({"fiercepvp", MatchKind::Scripts}, {screen, done}, &FiercePvpModel::match);
}
