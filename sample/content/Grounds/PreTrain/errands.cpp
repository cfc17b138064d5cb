/*
 * Gives the taps to five pre-training classes and to TiliAllPop, and marks PreTrainStatePop as one
 * without a route. Neighbouring string literals join into one, so the macros build longer paths
 * out of shared pieces.
 */
#include "sample/tour/errands.h"

// A task in the returning player's panel opens the training.
#define TASK "ActivityLayer, icons>activityicon 1060, start, ok, tasks>claim 5122"
// The space at the end separates this statement from the loop that the last entry joins to it.
#define SIX_STARS "club.cards[9000000011].star = 6 "
// Begins with a comma because it is joined straight onto TASK.
#define FOUR ", attack, training 4, player 1/tick, player 2/tick, player 3/tick, player 4/tick, queding"
static const sample::Errands kErrands{{
    {"PreTrainLayer", TASK},
    {"PreTrainConLayer", TASK ", attack"},
    {"PreTrainAwardLayer", TASK ", xljl"},
    {"PreTrainStartLayer", TASK FOUR, SIX_STARS},
    {"PreTrainStartPop", TASK FOUR ", ksxl", SIX_STARS},
    {"TiliAllPop", TASK FOUR ", btn2", SIX_STARS "for _, card in pairs(club.cards) do card.stamina = 50 end"},
}};
#undef TASK
#undef SIX_STARS
#undef FOUR
static const sample::NoWay kNoWayToState{{"PreTrainStatePop"}, "nothing opens it"};
