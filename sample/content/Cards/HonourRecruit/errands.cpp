/*
 * Gives the steps through the honour draws to the wish candidates.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"DesirePlayerListPop", "zhaomu_icon, draws>honour draws, desireBtn, desire 3/wish"},
}};
