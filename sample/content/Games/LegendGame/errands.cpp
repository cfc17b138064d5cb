#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ActivityHitVolesLayer", "EveryDayLayer, activityicon 1009, game 0"},
    {"ActivitySuyaLayer", "EveryDayLayer, activityicon 1009, game 1"},
}};
