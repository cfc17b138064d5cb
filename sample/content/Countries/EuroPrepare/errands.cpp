/*
 * Gives the routes through the preparation, with the cup set to its teams phase.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CsPrepareLayer", "@CsEuroCupLayer, preparation, cseu_pre_btn5, cseu_pre_btn6, cseu_pre_btn8",
     "club.euroCup.phase = 'teams'"},
    {"CseuCardInfoLayer", "@CsEuroCupLayer, preparation, cseu_pre_btn5, player 1/view", "club.euroCup.phase = 'teams'"},
}};
