/*
 * Describes the steps from the lineup to the equipment list.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"PlayerEquipListLayer", "lineup001, 陈啸天, <cardPages, slot 1, replace"},
}};
