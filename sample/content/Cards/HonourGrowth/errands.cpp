/*
 * Gives the steps from the card layer to honour advancement.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"HorAdvancedLayer", "CardLayer, rooms>HorPlayerLayer, HorPlayerListLayer, honour 9100000002, infoSheet>advance"},
}};
