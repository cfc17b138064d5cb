/*
 * Describes the way to StoreScoutPop, and states why DrawnScout has no errand.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"StoreScoutPop", "career001, kaishichuanqi, normal list>sweep, 扫荡5次", "club.scoutSweeps = 4"},
}};

static const sample::NoWay kNoWay{{"DrawnScout"}, "only the sample's frame round the store"};
