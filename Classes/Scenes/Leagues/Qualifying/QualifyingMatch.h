/*
 * Starts a match by passing its id to QualifyingPvpModel::qualifyingMatch through
 * MatchCommon::start(), along with the screen and its callback.
 */
#pragma once
#include "Model/Leagues/Qualifying/QualifyingPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startQualifyingMatch(Node* screen, int matchId, Call<QualifyingPvpModel&> done) {
  return MatchCommon::start({.luaTypeName = "qualifying", .failure = MatchKind::CallAndText}, {screen, done},
                            &QualifyingPvpModel::qualifyingMatch, matchId);
}
