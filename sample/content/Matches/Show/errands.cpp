/*
 * Gives the route to the sweep result and says why Starter<true> has none.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"NewMatchSaodangResultScene", "match001, lw001, chuanqi, saodang"},
}};
static const sample::NoWay kNoWay{{"Starter<true>"}, "it is the sample's frame round the result of a sweep"};
