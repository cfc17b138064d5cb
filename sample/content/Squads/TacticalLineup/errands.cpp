/*
 * Gives the routes to four campaign layers, each through match001 and ta001 with the campaign's
 * stage at 0.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"TacticalRescruitLayer", "match001, modes>ta001", "club.campaign.stage = 0"},
    {"TacticalSelectPlayerTypePop", "match001, modes>ta001, select", "club.campaign.stage = 0"},
    {"GloryCardInfoLayer", "match001, modes>ta001, look", "club.campaign.stage = 0"},
    {"TacticalLineupLayer", "match001, modes>ta001, zr", "club.campaign.stage = 0"},
}};
