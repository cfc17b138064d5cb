/*
 * Routes to two layers for slot 2; the breakthrough first raises the piece to level 70.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"EquipReinforceLayer", "lineup001, 陈啸天, <cardPages, slot 2, level up"},
    {"EquipTupoLayer", "lineup001, 陈啸天, <cardPages, slot 2, break through", "club.equipment[9200000055].level = 70"},
}};
