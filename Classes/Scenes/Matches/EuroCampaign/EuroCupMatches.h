/*
 * Starts a match of the campaign through MatchCommon, with the settings that belong to this kind
 * of match.
 */
#pragma once
#include "Model/Matches/EuroCampaign/EuroCupPveModel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Matches/Show/MatchCommon.h"

/* The goods in gains.drops are added to the club by the "brings" step, so "done" must not add them
   again. */
inline bool startEuroCupMatch(Node* screen, int number, Call<EuroCupPveModel&> done) {
  return MatchCommon::start({.luaTypeName = "eurocup2012",
                             .totals = MatchKind::TeamButTili,
                             .brings = [](MatchModel& match) { gainGoods(match.gains.drops); },
                             .home = {{{names::Log, names::OwnTeam}, {names::Log, names::OwnTeam}, {names::Log}}},
                             .away = names::kTeam,
                             .goods = MatchKind::Nobody,
                             .advises = false},
                            {screen, done}, &EuroCupPveModel::match, number);
}
