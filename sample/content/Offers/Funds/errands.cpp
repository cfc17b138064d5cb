/*
 * Names the fund tip pop as one without a route.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"ActivityFundEveryDayTipPop"}, "nothing opens it"};
