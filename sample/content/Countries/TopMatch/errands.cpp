#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{
    {"TopMatchMainLayer", "TopMatchYuSaiLayer", "TopMatchRankLayer", "TopMatchFinalLayer", "TopMatchXiaoZuLayer",
     "TopMatchTaoTaiLayer", "TopMatchJueSaiLayer", "TopMatchRulerPop"},
    "only the hub of the world cup leads to the top match, which the game lacks"};
