/*
 * Lists routes to the points match screens; two macros hold the club state for the two stages.
 */
#include "sample/tour/errands.h"

#define QUALIFICATION "club.month = {mode = 'integral', stage = 1}"
// Two assignments share one string, parted by a space. The same first steps reach another screen
// because the stage is 2.
#define LEAGUE "club.month = {mode = 'integral', stage = 2} club.pointsMatch.seen = 3"

static const sample::Errands kErrands{{
    {"IntegralMatchMainLayer", "match001, modes>integral", QUALIFICATION},
    {"IntegralMatchPrizeRankPop", "match001, modes>integral, lookBtn", QUALIFICATION},
    {"IntegralLineupLayer", "match001, modes>integral, cansai, zrgl", QUALIFICATION},
    {"IntegralMatchRankLayer", "match001, modes>integral", LEAGUE},
    {"IntegralMatchPreviewPop", "match001, modes>integral, CheckBox_3, integralFixture 1/view", LEAGUE},
}};
