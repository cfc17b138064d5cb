/*
 * Checks the number behind a red dot against the club's level and three open flags. They live in
 * shared objects, so the loop sets all four for each case.
 */
#include "Util/Tips/TipUtil.h"

#include <gtest/gtest.h>

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"

namespace {

TEST(Tips, TheWorldCupsRedDotCountsOpenAndUnseenParts) {
  const struct {
    int level, open, tour, egg, count;
  } cases[] = {{19, 1, 1, 1, 0}, {20, 0, 1, 1, 0}, {20, 1, 0, 0, 1}, {20, 1, 1, 0, 2}, {20, 1, 1, 1, 3}};
  TipUtil& tips = *TipUtil::getInstance();
  SchedulerUtil::getInstance()->serverTime = 1'700'000'000;
  for (const auto& [level, open, tour, egg, count] : cases) {
    user().teamInfo.setLevel(level);
    tips.setWorldHomeOpenStatus(open);
    tips.setWorldCupTourOpenStatus(tour);
    tips.setWorldCupEggOpenStatus(egg);
    EXPECT_EQ(tips.getWorldCupHomeCount(), count) << level << open << tour << egg;
  }
  // The last case has left level 20 and three open parts: 1 gives 3 again, 0 takes one off.
  tips.setWorldCupHomeCount(1);
  EXPECT_EQ(tips.getWorldCupHomeCount(), 3);
  tips.setWorldCupHomeCount(0);
  EXPECT_EQ(tips.getWorldCupHomeCount(), 2);
}

}  // namespace
