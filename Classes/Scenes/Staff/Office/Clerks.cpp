/*
 * Turns a clerk into card data, bonus text and an effective level, and has the players' ratings
 * follow a change in some departments.
 */
#include "Scenes/Staff/Office/Clerks.h"

#include <algorithm>

#include "Util/Players/PlayerChanges.h"
#include "Util/Power/ManagerUtil.h"
#include "Util/Team/UserData.h"

Ref<ConfigClerkItem> clerkItemOf(const ClerkInstanceVo& clerk) {
  auto item = make<ConfigClerkItem>();
  item->clerkVo = clerk;
  return item;
}

std::string clerkBonusText(const ClerkInstanceVo& clerk, int level) {
  constexpr int kInThousandths = 2;
  // Level 1 gives the base value alone. With a base of 10 and a growth of 5, level 4 gives 25,
  // shown as "2.5%" or "25".
  const int value = level < 1 ? 0 : clerk.getAddValue() + clerk.getAddGrow() * (level - 1);
  return clerk.getAddMinType() == kInThousandths ? formatted("%.1f%%", value / 10.0) : std::to_string(value);
}

int clerkLevelAt(const ClerkInstanceVo& clerk, int position) {
  constexpr int kLevelsLost = 2;
  const bool aboveRank = clerk.getPosition() == kClerkAssistant && position == kClerkDirector;
  // An assistant of level 5 counts as level 3 in the director's position, and one of level 2 still
  // counts as level 1.
  return aboveRank ? std::max(clerk.getStar() - kLevelsLost, 1) : clerk.getStar();
}

void applyDepartment(int department) {
  constexpr int kTechnical = 1, kMedical = 4;
  if (department != kTechnical && department != kMedical) return;
  ManagerUtil::getInstance()->updateCoachBonus();
  clubChanged();
}
