/*
 * Reaches the item popup from reward 4 of icon 1036.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ItemPopNode", "ActivityLayer, icons>activityicon 1036, reward 4"},
}};
