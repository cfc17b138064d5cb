/*
 * Reaches the ranking popup through icon 1043 on ActivityLayer.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CapriceCardRankPop", "ActivityLayer, icons>activityicon 1043, ranking"},
}};
