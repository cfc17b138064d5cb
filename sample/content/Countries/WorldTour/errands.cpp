/*
 * Gives the tour layer's route, which browses on to a further sight.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"WorldCupTourMainLayer", "@WorldCupLayer, btn7, browse, next sight"},
}};
