/*
 * Names two career layers that no path leads to, with the reason.
 */
#include "sample/tour/errands.h"

static const sample::NoWay kNoWay{{"NewCareerWorldLayer", "CareerCountryLayer"},
                                  "the career of chapters has taken the place of the world map"};
