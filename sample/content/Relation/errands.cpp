/*
 * Gives the route to RelationWashPop, starting from ReinforceLayer.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"RelationWashPop", "ReinforceLayer, entry 5, gxpy, bigCard, player 1/tick, queding, gbjc 1"},
}};
