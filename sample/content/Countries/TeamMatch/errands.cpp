/*
 * Gives the routes through the team league, which start at the team hub and go on by its cup
 * button.
 */
#include "sample/tour/errands.h"

// Both states put the club within a team and differ in the first value of the season: 0 for
// registration, 4 for the later pages.
static const char *const kGroups = "club.teamLeague.within = true club.teamSeason.first = 4",
                         *const kRegistration = "club.teamLeague.within = true club.teamSeason.first = 0";

static const sample::Errands kErrands{{
    {"TeamMatchLayer", "@GreenShadeLayer, team, cup, register", kRegistration},
    {"TeamSortLayer", "@GreenShadeLayer, team, cup, order", kGroups},
    {"TeamXiaozuHome", "@GreenShadeLayer, team, cup, groups", kGroups},
    {"TeamJuesai", "@GreenShadeLayer, team, cup, knock-out", kGroups},
    {"TeamMatchViewLayer", "@GreenShadeLayer, team, cup, groups, sc, week 1, replay", kGroups},
    {"TeamAwardLayer", "@GreenShadeLayer, team, cup, btn_text_jl", kGroups},
}};

static const sample::NoWay kSemiFinals{{"TeamSemiFinals"}, "the team league goes from its knock-out to the final"};
