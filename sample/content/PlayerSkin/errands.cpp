/*
 * Gives the route to SkinChoosePop, which passes through one player's card.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"SkinChoosePop", "lineup001, 陈啸天, skin, attributes"},
}};
