/*
 * Names two euro card layers without a route, and the reason.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kEuroCardsWay{{"CseuCardInfoLayer", "CseuPreCardInfoLayer"},
                                         "the preparation of the euro cup is not open yet"};
