/*
 * Gives the paths to the arena's ranks and awards, and names the one pop that has none.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"PeakRankLayer", "match001, modes>smack001, paihang"},
    {"PeakAwardPop", "match001, modes>smack001, awards"},
}};

static const sample::NoWay kNoWay{{"PeakBattlePop"}, "no screen of the arena opens it"};
