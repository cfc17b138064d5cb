/*
 * Starts a match for one position through the shared match starter, naming the request to send,
 * the pop for a lack of money and the gains that the result screen lists.
 */
#pragma once
#include "Model/Clans/Contention/SocietyStadiumMatchModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"

inline bool startStadiumContentionMatch(Node* screen, int positionId, Call<SocietyStadiumMatchModel&> done) {
  return MatchCommon::start({.luaTypeName = "stadiumcontention",
                             .moneyPop = OutOfMoneyPop::Grounds,
                             .coinToo = true,
                             .result =
                                 [](NewMatchResultScene& result, const MatchGains& gains) {
                                   result.addPoints("hdjf001.png", gains.points);
                                   /* Props get a line only if some were gained; otherwise the
                                      result lists points alone. */
                                   if (gains.props > 0) result.addPoints("hdgx001.png", gains.props, 345);
                                 }},
                            {screen, done}, &SocietyStadiumMatchModel::match, positionId);
}
