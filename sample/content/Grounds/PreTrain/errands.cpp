#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"PreTrainLayer", "ActivityLayer, icons>activityicon 1060, start, ok, tasks>claim 5122"},
}};
static const sample::NoWay kNoWayToState{{"PreTrainStatePop"}, "nothing opens it"};
