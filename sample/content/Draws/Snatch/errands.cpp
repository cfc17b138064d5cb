/*
 * Reaches the snatch popup by viewing 38002 among the legends.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ActivitySnatchPop", "ActivityLayer, icons>activityicon 1052, legends, view 38002"},
}};
