/*
 * Hands tacticalAdvanceMatch and its three arguments to the shared match starter, with the
 * callback for the model, and returns what that starter reports.
 */
#pragma once
#include "Model/Matches/Tactical/TacticalPveModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startTacticalPveMatch(Node* screen, int pointId, int buffId, const std::string& lookUid,
                                  Call<TacticalPveModel&> done) {
  return MatchCommon::start({.luaTypeName = "tacticalAdvance", .failure = MatchKind::CallAndText}, {screen, done},
                            &TacticalPveModel::tacticalAdvanceMatch, pointId, buffId, lookUid);
}
