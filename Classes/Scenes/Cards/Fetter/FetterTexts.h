#pragma once
#include "Base/Texts.h"
#include "engine/base/text.h"

// "Unlocks: ..." with the name of a stage's extra bonus; stage 1 has none.
inline std::string fetterUnlockText(int stage, bool hasBonus) {
  return texts::reinforce("fl_gift_unlock_add",
                          texts::reinforce(hasBonus ? formatted("fl_add_name%d", stage) : "fl_add_none"));
}

// Name and description of a stage's extra bonus.
inline std::string fetterBonusText(int stage) {
  return texts::reinforce(formatted("fl_add_name%d", stage)) + texts::reinforce("fl_add_mh") +
         texts::reinforce(formatted("fl_add_des%d", stage));
}
