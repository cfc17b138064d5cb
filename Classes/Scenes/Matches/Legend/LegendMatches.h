/*
 * Starts a tower stage through MatchCommon::start(), either as a played match or as a sweep. Both
 * variants name "updatesaodang" as their end, the notification on which MatchesLegendLayer updates
 * its page, so the names must agree.
 */
#pragma once
#include "Model/Matches/Legend/MatchesLegendPveModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startLegendPveMatch(Node* screen, const std::string& name, int matchId, Call<MatchesLegendPveModel&> done) {
  return MatchCommon::start({.luaTypeName = "legend",
                             .totals = MatchKind::TeamAndYinji,
                             .away = names::kTitle,
                             .goods = MatchKind::Winners,
                             .ended = "updatesaodang"},
                            {screen, done, name}, &MatchesLegendPveModel::match, matchId);
}

/* Unlike a played match, this sets .sweep, gives no .luaTypeName and sends the request through
   saodang(). */
inline bool startLegendPveMatchSaodang(Node* screen, const std::string& name, int matchId,
                                       Call<MatchesLegendPveModel&> done) {
  return MatchCommon::start({.totals = MatchKind::TeamAndYinji,
                             .sweep = MatchKind::Plain,
                             .away = names::kTitle,
                             .goods = MatchKind::Winners,
                             .ended = "updatesaodang"},
                            {screen, done, name}, &MatchesLegendPveModel::saodang, matchId);
}
