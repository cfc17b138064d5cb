#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{
    {"CsCheerMainLayer", "CsCheerMatchLayer", "CsCheerAwardLayer", "StarsCheerMainLayer", "StarsCheerMatchLayer",
     "StarsCheerAwardLayer"},
    "only the hubs of the euro cup and the stars league lead to the cheering, which the game lacks"};
