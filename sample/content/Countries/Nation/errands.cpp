/*
 * Gives the routes into the nation cup, with the month set to the mode and stage they need.
 */
#include "sample/tour/errands.h"

// The same taps lead to three layers, and the stage decides which: 1 for the main layer, 3 for the
// groups, 5 for the last one.
static const sample::Errands kErrands{{
    {"NationMainLayer", "match001, modes>nation001",
     "club.month = {mode = 'nation', stage = 1} club.nationCup.country = 0"},
    {"NationStartPop", "match001, modes>nation001, cansai", "club.month = {mode = 'nation', stage = 1}"},
    {"NationRankLayer", "match001, modes>nation001, btn_rank", "club.month = {mode = 'nation', stage = 1}"},
    {"NationXiaoZuLayer", "match001, modes>nation001", "club.month = {mode = 'nation', stage = 3}"},
    {"NationRulerPop", "match001, modes>nation001, btn_text_jl", "club.month = {mode = 'nation', stage = 3}"},
    {"NationJueSaiLayer", "match001, modes>nation001", "club.month = {mode = 'nation', stage = 5}"},
}};
