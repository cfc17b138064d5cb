/*
 * Gives one route, which chooses place 1 twice after the start.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ActivityShootingPop", "EveryDayLayer, icons>activityicon 1008, difficulty 1, start, place 1, place 1"},
}};
