/*
 * Gives the route to LegendResetPop, with one purchase already counted today.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"LegendResetPop", "match001, modes>lw001, btn_text_cqsc, reset 104001",
     "club.purchases[104001] = {day = today(), count = 1}"},
}};
