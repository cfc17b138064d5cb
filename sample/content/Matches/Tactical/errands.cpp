/*
 * Lists the routes to the campaign screens. The block number in a route decides which pop comes
 * up, and SECOND puts the club on the second stage.
 */
#include "sample/tour/errands.h"

// The space at the end is needed: the last route joins another assignment straight onto this
// string.
#define SECOND "club.campaign.stage = 2 "

static const sample::Errands kErrands{{
    {"TacticalMatchLayer", "match001, modes>ta001"},
    {"TacticalMatchPop", "match001, modes>ta001, block 2"},
    {"TacticalBossLineupViewLayer", "match001, modes>ta001, block 2, btn_zhenrong"},
    {"TacticalStatisticsPop", "match001, modes>ta001, block 2, btn_match, tiaoguo000, jieshu000"},
    {"TacticalSecondMatchLayer", "match001, modes>ta001", SECOND},
    {"TacticalAdjustStatusLayer", "match001, modes>ta001, block 112", SECOND},
    {"TacticalRentPop", "match001, modes>ta001, block 130", SECOND},
    {"TacticalSurePop", "match001, modes>ta001, block 114", SECOND},
    {"TacticalMatchRankPop", "match001, modes>ta001, block 159, btn_rank", SECOND},
    {"TacticalBuyMoralePop", "match001, modes>ta001, block 129", SECOND "club.maps.second.morale = 0"},
}};
