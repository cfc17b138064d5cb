/*
 * Gives the route to SweepAwardPop, which begins at @StarsLayer.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"SweepAwardPop", "@StarsLayer, legend, primary, sweep, ok"},
}};
