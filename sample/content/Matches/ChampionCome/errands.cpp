/*
 * Gives the paths to the champion's layer and its awards, both at stage 1 of the champion month.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ChampionComeLayer", "match001, modes>cti001", "club.month = {mode = 'champion', stage = 1}"},
    {"ChampionComeAwardPop", "match001, modes>cti001, awards", "club.month = {mode = 'champion', stage = 1}"},
}};
