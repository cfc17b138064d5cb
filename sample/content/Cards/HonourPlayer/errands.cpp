/*
 * Gives the steps to the bind preview, with both players picked first.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"HorPlayerYulanPop",
     "CardLayer, rooms>HorPlayerLayer, HorPlayerBindLayer, squad player, player 1/tick, queding, honour player, "
     "player 1/tick, queding, btn_yulan"},
}};
