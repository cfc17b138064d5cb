/*
 * Gives the steps from the lineup to the evolution materials.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"EvolveMaterialListLayer", "lineup001, 顾长风, infoSheet>evolve, material 1"},
}};
