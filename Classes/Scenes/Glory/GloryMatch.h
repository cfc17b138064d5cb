#pragma once
#include "Model/Glory/GloryPveModel.h"
#include "Scenes/Glory/GloryLooks.h"
#include "Scenes/Show/MatchCommon.h"

inline bool startGloryRoadMatch(Node* screen, int matchId, Call<GloryPveModel&> done) {
  return MatchCommon::start({.type = MatchType::Glory, .luaTypeName = "glory", .shortage = glory::kNoStamina},
                            {screen, done, "", matchId}, &GloryPveModel::match, matchId);
}
