/*
 * Routes to the scratch card popups for awards and tasks, through icon 1062.
 */
#include "sample/tour/errands.h"

static const sample::Errands kScratchErrands{{
    {"ActivityScratchAwardPop", "ActivityLayer, icons>activityicon 1062, jiangli"},
    {"ActivityScratchTaskPop", "ActivityLayer, icons>activityicon 1062, btn_get_count"},
}};
