#pragma once
#include "Model/Glory/GloryPveModel.h"
#include "Scenes/Show/MatchCommon.h"

inline bool startGloryRoadMatch(Node* screen, int matchId, Call<GloryPveModel&> done) {
  constexpr int kNoStamina = 303;
  return MatchCommon::start({.type = MatchType::Glory, .luaTypeName = "glory", .shortage = kNoStamina},
                            {screen, done, "", matchId}, &GloryPveModel::match, matchId);
}
