/*
 * Names PeakBattlePop as one without a route.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"PeakBattlePop"}, "no screen of the arena opens it"};
