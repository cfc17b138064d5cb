/*
 * Gives the routes to the team screens. The first goes through the store to the hub, and the
 * others start from that hub.
 */
#include "sample/tour/errands.h"

// Puts the club within a team, for the four routes that open a team's own pages.
static const char* const kLeader = "club.teamLeague.within = true";

static const sample::Errands kErrands{{
    {"GreenShadeLayer", "store, icons>storeicon 1016, 球队队旗, 跨服赛事"},
    {"TeamLayer", "@GreenShadeLayer, team"},
    {"TeamInfoPop", "@GreenShadeLayer, team, row 1/board"},
    {"TeamCreatePop", "@GreenShadeLayer, team, chuangjian"},
    {"TeamIconModifyPop", "@GreenShadeLayer, team, modify icon", kLeader},
    {"TeamMemberList", "@GreenShadeLayer, team, members", kLeader},
    {"TeamMemberLineupLayer", "@GreenShadeLayer, team, members, row 2/board", kLeader},
    {"TeamLineupLayer", "@GreenShadeLayer, team, zrgl", kLeader},
}};
