/*
 * Gives the route to StoreScoutPop, with sweeps and stars already set, and excludes DrawnScout.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"StoreScoutPop", "career001, kaishichuanqi, sweep, btn_blue_1t",
     "club.scoutSweeps = 4 club.career.stars[10100] = 3"},
}};

static const sample::NoWay kNoWay{{"DrawnScout"}, "only the sample's frame round the store"};
