/*
 * Routes to identification, remoulding and soul adding. The last raises the piece to star 8
 * beforehand, as socksWithSoul does for its screen.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"EquipIdentifyConfirmPop", "ReinforceLayer, entry 9, rzzh, bigCard, equipment 1/tick, queding, idty_rand"},
    {"EquipNewRemouldLayer", "lineup001, 陈啸天, <cardPages, slot 2, remould"},
    {"EquipAddSoulLayer", "lineup001, 陈啸天, <cardPages, slot 2, add soul", "club.equipment[9200000055].star = 8"},
}};
