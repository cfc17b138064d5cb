#pragma once
#include "Data/Names/Codes.h"
#include "Model/Leagues/WorldRank/WorldRankModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

// A ranked challenge of the club with this name and key ("server-user").
inline bool startPvpMatch(Node* screen, const std::string& name, int uid, const std::string& key,
                          Call<WorldRankModel&> done = {}) {
  return MatchCommon::start({.type = MatchType::WorldRank,
                             .luaTypeName = "worldrank",
                             .totals = MatchKind::Jingli,
                             .shortage = code::kNoEnergy},
                            {screen, done, name, uid}, &WorldRankModel::worldRankMatch, key);
}
