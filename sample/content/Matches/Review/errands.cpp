#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{
    {"LegendReviewLayer", "ReviewSectionLayer", "ReviewStartLayer", "ReviewStartPop", "SweepAwardPop"},
    "only the hub of the stars league opens the legend review, and the game has no stars league"};
