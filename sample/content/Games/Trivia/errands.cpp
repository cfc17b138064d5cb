/*
 * Gives the tour one route, from EveryDayLayer to the award pop.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FootballTriviaAwardPop", "EveryDayLayer, icons>activityicon 1010, award 1"},
}};
