#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{
    {"PreTrainLayer", "PreTrainAwardLayer", "PreTrainConLayer", "PreTrainStartLayer", "PreTrainStartPop"},
    "the training hub has no button for it; only a task of the returning player's panel leads there"};
static const sample::NoWay kNoWayToState{{"PreTrainStatePop"}, "nothing opens it"};
