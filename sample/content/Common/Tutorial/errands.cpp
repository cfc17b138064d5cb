/*
 * Records why NewbieHelperClickPop has no errand of its own.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"NewbieHelperClickPop"}, "the lessons speak and point one after the other"};
