/*
 * Gives the route to BwcPlayerEquipListLayer, with the club at stage 3.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"BwcPlayerEquipListLayer", "match001, modes>bwc1, zrgl, 顾长风, <cardPages, slot 1, replace",
     "club.month = {mode = 'bestWorldCup', stage = 3}"},
}};
