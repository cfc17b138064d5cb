/*
 * Names the euro cup layer as a side door and gives the routes into its ladder.
 */
#include "sample/tour/errands.h"

static const sample::SideDoor kEuroCup{"CsEuroCupLayer"};

// The two pops share one route; the players = 2 state tells them apart.
static const sample::Errands kErrands{{
    {"CsLadderLayer", "@CsEuroCupLayer, ladder, country 4/choose, ok",
     "club.euroCup.phase = 'ladder' club.euroCup.country = 0"},
    {"CsLadderPop", "@CsEuroCupLayer, ladder, match", "club.euroCup.phase = 'ladder'"},
    {"CsLadderCheckPop", "@CsEuroCupLayer, ladder, match", "club.euroCup.phase = 'ladder' club.euroCup.players = 2"},
}};
