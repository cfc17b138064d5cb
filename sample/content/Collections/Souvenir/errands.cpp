/*
 * Gives the way to SouvenirTradePop, picking a souvenir for both sides first.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"SouvenirTradePop",
     "CardLayer, rooms>SouvenirLayer, jnps, jnp_jy, first, souvenir 1/tick, queding, "
     "second, souvenir 1/tick, queding, trade"},
}};
