/*
 * Gives the paths to the euro campaign's history, country, reset and animation, with club state
 * prepared for two of them.
 */
#include "sample/tour/errands.h"

// The pieces join into one script, so the spaces at their starts matter. It begins a run, then
// keeps asking for the match whose status is 1 until the run is gone.
#define PLAYED_TO_ITS_END                           \
  "ask(1256, {type = 5}) ask(1257, {playerId = 4})" \
  " while club.euroCampaign.run do"                 \
  " ask(1258, {param = find(club.euroCampaign.run.matches, {matchStatus = 1}).param}) end"

static const sample::Errands kErrands{{
    {"EuroCupHistoryLayer", "match001, modes>ue001, history", PLAYED_TO_ITS_END},
    {"EuroCupPlayerPop", "match001, modes>ue001, kaishi, countries>西班牙"},
    {"EuroCupResetPop", "match001, modes>ue001, reset", "club.euroCampaign.left = 0"},
    {"EuroCupAnimation",
     "match001, modes>ue001, kaishi, countries>西班牙, challenge, kaishibisai, tiaoguo000, result jieshu000, "
     "kaishibisai, tiaoguo000, result jieshu000, kaishibisai, tiaoguo000, result jieshu000"},
}};
