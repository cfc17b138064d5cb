#pragma once
#include "Data/Names/Codes.h"
#include "Model/Matches/Glory/GloryPveModel.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startGloryRoadMatch(Node* screen, int matchId, Call<GloryPveModel&> done) {
  return MatchCommon::start({.luaTypeName = "glory", .shortage = code::kNoStamina}, {screen, done},
                            &GloryPveModel::match, matchId);
}
