/*
 * Describes the way from the activity centre to JerseyListLayer.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"JerseyListLayer", "ActivityLayer, icons>activityicon 1055, given piece"},
}};
