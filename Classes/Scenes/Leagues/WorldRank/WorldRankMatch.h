#pragma once
#include "Data/Names/Codes.h"
#include "Model/Leagues/WorldRank/WorldRankModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

// A ranked challenge of the club with this key ("server-user").
inline bool startPvpMatch(Node* screen, const std::string& uid, Call<WorldRankModel&> done = {}) {
  return MatchCommon::start({.type = MatchType::WorldRank,
                             .luaTypeName = "worldrank",
                             .totals = MatchKind::Jingli,
                             .shortage = code::kNoEnergy},
                            {screen, done}, &WorldRankModel::worldRankMatch, uid);
}
