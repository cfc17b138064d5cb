/*
 * Gives the routes to three nation layers, each with the club's month set to stage 3 of the nation
 * mode.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"NationLineupLayer", "match001, modes>nation001, gjzr, zr, zs", "club.month = {mode = 'nation', stage = 3}"},
    {"NationCardInfoLayer", "match001, modes>nation001, gjzr, zr, 杜思远, <cardPages",
     "club.month = {mode = 'nation', stage = 3}"},
    {"NationClothLayer", "match001, modes>nation001, gjzr, zr, kits, xzqy",
     "club.month = {mode = 'nation', stage = 3}"},
}};
