/*
 * Starts a match of the arena through the shared match code, with the arena's own settings. A
 * callback adds two lines to the result screen, one from the points gained and one from the props,
 * and done receives the model.
 */
#pragma once
#include "Base/Texts.h"
#include "Model/Leagues/Peak/PeakPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"

inline bool startPeakMatch(Node* screen, Call<PeakPvpModel&> done) {
  return MatchCommon::start({.luaTypeName = "peak",
                             .result =
                                 [](NewMatchResultScene& result, const MatchGains& gains) {
                                   result.addLines(texts::matchresult("peakjifen", gains.points),
                                                   texts::matchresult("peakjinqiu", gains.props));
                                 },
                             .advises = false,
                             .marksAll = false},
                            {screen, done}, &PeakPvpModel::match);
}
