/*
 * Lists the finals layers and pops that no route reaches, with the one reason they share.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{
    {"CsFinalLayer", "CsFinalXiaozuHome", "CsFinalAwardLayer", "StarsFinalLayer", "StarsFinalXiaozuHome",
     "StarsFinalAwardLayer", "StarsMatchViewLayer", "StarsSchedulePop"},
    "only the hubs of the euro cup and the stars league lead to the finals, which the game lacks"};
