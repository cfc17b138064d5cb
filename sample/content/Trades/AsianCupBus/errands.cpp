/*
 * States why the tour has no errand for the bus.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"AsianCupBus"}, "the activity centre has no icon for it"};
