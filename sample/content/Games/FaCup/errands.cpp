#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"FaCupRankPop", "FaCupAwardPop"}, "the cup's screen has no button for them"};
