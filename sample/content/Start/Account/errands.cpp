/*
 * Describes the taps that lead to AccountUndoLogoutPop, and states for the pops in the NoWay lists
 * why the tour has no errand for them.
 */
#include "sample/tour/errands.h"

// The taps are in order: the deletion is confirmed before the errand goes back and enters again.
static const sample::Errands kErrands{{
    {.screen = "AccountUndoLogoutPop",
     .taps = "chat, contact, deletion, btn_confirm, btn_back, enter001_1t",
     .logsOut = true},
}};

static const sample::NoWay kOfficial{{"RegisterAndLoginPop", "RealNamePop"},
                                     "only the official edition has accounts of its own"};
static const sample::NoWay kAdult{{"RealNameTipPop"}, "only other editions learn that a player is a guest or a minor"};
static const sample::NoWay kUnused{
    {"AccountBindPop", "AccountBindSuccessPop", "BindEmailPop", "HWAccountBindPop", "HWAccountListPop"},
    "they bind the accounts of other stores, and nothing opens them"};
static const sample::NoWay kReplaced{{"UserProtoPop"}, "the settings open the terms as web pages"};
