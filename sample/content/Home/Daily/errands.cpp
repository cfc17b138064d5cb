/*
 * Goes from the daily hub by an activity icon to chest2, which opens the award pop.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ActiveAwardPop", "EveryDayLayer, activityicon 1001, chest2"},
}};
