/*
 * Gives the routes to two nation player lists; the second also sets the recruiting step to 1.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"NationRecruitPlayerListLayer", "match001, modes>nation001, gjzr, line1/choose",
     "club.month = {mode = 'nation', stage = 3}"},
    {"NationPlayerListLayer", "match001, modes>nation001, gjzr, slot2",
     "club.month = {mode = 'nation', stage = 3} require('NationRecruit').own(club, 'nation').step = 1"},
}};
