/*
 * Describes the ways to both pops, through activity icon 1002.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FreeFindPop", "EveryDayLayer, icons>activityicon 1002, free 0"},
    {"DiamondFindPop", "EveryDayLayer, icons>activityicon 1002, pay 0"},
}};
