#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"TacticalBuyMoralePop"}, "only the second map of the campaign opens it"};
