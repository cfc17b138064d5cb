/*
 * Starts a cheer match from a screen and settles how its winnings are booked and shown. Everything
 * particular to this kind of match sits in the settings given to MatchCommon::start: one function
 * books the gains, the other fills the result screen with points and goods. The chosen cheer goes
 * along as the argument of SmackdownMatchModel::match, and the caller gets back what start
 * returns.
 */
#pragma once
#include "Model/Matches/Smackdown/SmackdownMatchModel.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "Util/Team/UserData.h"

// "cheer": the number of its button, 1 to 3.
inline bool startSmackdownMatch(Node* screen, int cheer, Call<SmackdownMatchModel&> done) {
  return MatchCommon::start({.player = MatchKind::Native,
                             .moneyPop = OutOfMoneyPop::Matches,
                             .brings =
                                 [](MatchModel& match) {
                                   // The balance from the server already includes the diamonds among the goods.
                                   const int diamonds = user().teamInfo.getDiamond();
                                   // The balance is read before this call and put back after it,
                                   // so diamonds aren't counted twice: with 120 stored and 20
                                   // among the goods, 120 remain.
                                   gainGoods(match.gains.drops);
                                   storeDiamonds(diamonds);
                                 },
                             .away = names::kTeam,
                             .goods = MatchKind::Nobody,
                             .result =
                                 [](NewMatchResultScene& result, const MatchGains& gains) {
                                   result.addPoints("hdjf001.png", gains.points);
                                   result.addRow(gains.drops);
                                 },
                             .advises = false},
                            {screen, done}, &SmackdownMatchModel::match, cheer);
}
