/*
 * Looks up collection texts; a bonus on attribute 3 uses the key "esr_pro_add3".
 */
#pragma once
#include "Base/Texts.h"
#include "engine/base/text.h"

inline std::string collectionStarText(int star) { return texts::guide("player_level", star); }

inline std::string collectionBonusText(int attribute, int value) {
  return texts::guide(formatted("esr_pro_add%d", attribute), value);
}
