/*
 * Names two recharge screens without a route, as newer ones replace them.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"ActivityShouChongLayer", "RechargeForGiftPop"},
                                  "newer ones have taken their place"};
