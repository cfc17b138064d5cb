/*
 * Pairs the cup's layers and pops with the steps that lead to them. All the paths begin with the
 * same two steps, and what follows depends on the state set beside them: club.month names the mode
 * and a stage from 1 to 6. The entry for BestWorldCupStartPop adds a second statement that chooses
 * a player, after the month is set. When moving an entry to another stage, check that its later
 * steps still exist there.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"BestWorldCupLayer", "match001, modes>bwc1, country 1", "club.month = {mode = 'bestWorldCup', stage = 1}"},
    {"BwcSelectPop", "match001, modes>bwc1, country 1, xuanze", "club.month = {mode = 'bestWorldCup', stage = 1}"},
    {"BestWorldCupStartPop", "match001, modes>bwc1, btn_match",
     "club.month = {mode = 'bestWorldCup', stage = 1} require('BwcLineup').choose(club, 1, {10030410})"},
    {"BestWorldCupAwardPop", "match001, modes>bwc1, btn_award", "club.month = {mode = 'bestWorldCup', stage = 2}"},
    {"BestWorldCupRankLayer", "match001, modes>bwc1, btn_rank", "club.month = {mode = 'bestWorldCup', stage = 3}"},
    {"BwcLineupLayer", "match001, modes>bwc1, zrgl, md, zs", "club.month = {mode = 'bestWorldCup', stage = 3}"},
    {"BestWorldCupMatchPop", "match001, modes>bwc1, match1/icon", "club.month = {mode = 'bestWorldCup', stage = 4}"},
    {"CupPreviewPop", "match001, modes>bwc1, btn", "club.month = {mode = 'bestWorldCup', stage = 5}"},
    {"BwcClothLayer", "match001, modes>bwc1, zrgl, kits, xzqy", "club.month = {mode = 'bestWorldCup', stage = 5}"},
    {"BwcCardInfoLayer", "match001, modes>bwc1, zrgl, md, view", "club.month = {mode = 'bestWorldCup', stage = 6}"},
}};
