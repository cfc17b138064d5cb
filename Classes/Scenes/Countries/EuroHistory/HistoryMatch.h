/*
 * Starts a history match of the player's own club against a computer team and adds the points
 * gained to the result screen.
 */
#pragma once
#include "Base/Texts.h"
#include "Model/Countries/EuroHistory/CseuHistoryPveModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"

inline void showHistoryCount(NewMatchResultScene& result, const MatchGains& gains) {
  /* A negative number means there is nothing to show, while 0 still gets its line. */
  if (gains.props < 0) return;
  addText(result.panel(), texts::cseurocup("historyCount", gains.props), result.at(result.panel().width() / 2, 295),
          {.size = 32, .anchor = 0.5f});
}

/* The model's match request gets both ids, and done receives the model, from which the caller
   reads the outcome. */
inline bool startCSEUHistoryMatch(Node* screen, int matchId, int robotId, Call<CseuHistoryPveModel&> done) {
  return MatchCommon::start({.player = MatchKind::Native,
                             .home = {{{names::Log}, names::kOwnClub[1], {names::Log}}},
                             .away = names::kTeam,
                             .result = showHistoryCount},
                            {screen, done}, &CseuHistoryPveModel::match, matchId, robotId);
}
