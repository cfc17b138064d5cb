/*
 * Two routes into cell 13, each with an assignment that marks the cell as opened; area 0 of the
 * route goes with areas[1] there.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"BusinessPop", "match001, bp001, area 0, cell 13", "club.business.areas[1].opened[13] = true"},
    {"BusinessViewLayer", "match001, bp001, area 0, cell 13, choice 102", "club.business.areas[1].opened[13] = true"},
}};
