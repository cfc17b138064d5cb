/*
 * Two routes that share their first steps and part at the last.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"BashenAwardPop", "ActivityLayer, icons>activityicon 1046, chest5"},
    {"ActivityBashenPop", "ActivityLayer, icons>activityicon 1046, ranks"},
}};
