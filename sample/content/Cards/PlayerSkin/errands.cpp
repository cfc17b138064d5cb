/*
 * Gives routes to two skin pop-ups, the second with the player's skin set to 301101.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"SkinChoosePop", "lineup001, 陈啸天, skin, attributes"},
    {"PlayerSkinPop", "lineup001, 陈啸天, bigCard", "club.cards[9000000010].skinId = 301101"},
}};
static const sample::NoWay kNoWay{{"PlayerSkinStoreLayer"}, "no screen opens it: skins are sold in a tab of the store"};
