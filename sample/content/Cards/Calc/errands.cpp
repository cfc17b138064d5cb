/*
 * Names a scene that has no route, and says why.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"CalcScene"}, "a tool for checking powers by hand, which no screen opens"};
