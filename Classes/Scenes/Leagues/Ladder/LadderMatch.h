/*
 * Starts a ladder match through MatchCommon and describes it there: the names for the away side,
 * the lines on the result screen and the match call of the model. The return value and the use of
 * the callback are those of MatchCommon::start().
 */
#pragma once
#include "Base/Texts.h"
#include "Model/Leagues/Ladder/LadderPvpModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"

inline bool startLadderMatch(Node* screen, Call<LadderPvpModel&> done) {
  return MatchCommon::start({.luaTypeName = "ladder",
                             .away = {{names::kClub[0], {names::Nick}, {names::Nick}}},
                             .result =
                                 [](NewMatchResultScene& result, const MatchGains& gains) {
                                   /* Only a loss of points takes the second text, so 0 counts as a
                                      gain. The number keeps its sign in both cases. */
                                   result.addLines(
                                       texts::ladder(gains.points < 0 ? "get_score2" : "get_score1", gains.points),
                                       texts::ladder("get_Prop", gains.props));
                                 },
                             .advises = false,
                             .showsCrest = false,
                             .marksAll = false},
                            {screen, done}, &LadderPvpModel::match);
}
