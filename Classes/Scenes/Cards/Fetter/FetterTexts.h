#pragma once
#include "Base/TextTable.h"
#include "engine/base/text.h"

inline constexpr TextTable fetterText{"reinforce.xml"};

// "Unlocks: ..." with the name of a stage's extra bonus; stage 1 has none.
inline std::string fetterUnlockText(int stage, bool hasBonus) {
  return format(fetterText("fl_gift_unlock_add"),
                fetterText(hasBonus ? format("fl_add_name%d", stage) : "fl_add_none"));
}

// Name and description of a stage's extra bonus.
inline std::string fetterBonusText(int stage) {
  return fetterText(format("fl_add_name%d", stage)) + fetterText("fl_add_mh") +
         fetterText(format("fl_add_des%d", stage));
}
