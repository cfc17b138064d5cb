/*
 * Checks two rules without a screen or a server: how many players a side picks in a turn, and
 * which animation opens the result.
 */
#include <gtest/gtest.h>

#include "Scenes/Leagues/Qualifying/PickBoard.h"
#include "Scenes/Leagues/Qualifying/QualifyGetStarLayer.h"

namespace {

TEST(QualifyingRules, EachSidePicksElevenInSixTurns) {
  // The index is the turn; 0 and 7 lie outside the six turns and grant nothing. The side that
  // begins picks 1 + 5 × 2 players and the other 5 × 2 + 1, so both reach eleven.
  const int first[] = {0, 1, 2, 2, 2, 2, 2, 0}, second[] = {0, 2, 2, 2, 2, 2, 1, 0};
  for (int turn = 0; turn <= 7; ++turn) {
    EXPECT_EQ(PickBoard::picksInTurn(turn, true), first[turn]) << turn;
    EXPECT_EQ(PickBoard::picksInTurn(turn, false), second[turn]) << turn;
  }
}

TEST(QualifyingRules, TheResultAndTheOldRankChooseTheAnimation) {
  using enum StarChange::Opening;
  // Losing the last star together with the level gives StarThenGrade, while a loss at 0 stars has
  // no star to take and gives Grade at once.
  const struct {
    int win, grade, level, star, newGrade, newLevel;  // a level has three stars
    StarChange::Opening opening;
  } cases[] = {{0, 1, 3, 2, 1, 3, Nothing},       {-1, 1, 3, 2, 1, 3, Star}, {1, 6, 1, 9, 6, 2, Count},
               {1, 3, 2, 2, 3, 2, Star},          {1, 3, 2, 3, 3, 2, Star},  {1, 3, 2, 3, 3, 1, Grade},
               {4, 3, 2, 2, 3, 1, StarThenGrade}, {1, 5, 1, 3, 6, 1, Grade}, {0, 6, 1, 9, 6, 1, Count},
               {0, 3, 2, 1, 3, 2, Star},          {0, 3, 2, 0, 3, 2, Grade}, {0, 3, 2, 0, 3, 3, Grade},
               {0, 3, 2, 1, 3, 3, StarThenGrade}, {0, 6, 1, 1, 5, 1, Grade}};
  for (const auto& one : cases) {
    StarChange change;
    change.before.setDan1(one.grade);
    change.before.setDan2(one.level);
    change.before.setStar(one.star);
    change.before.setMaxStar(3);
    change.after.setDan1(one.newGrade);
    change.after.setDan2(one.newLevel);
    change.after.setWin(one.win);
    EXPECT_EQ(change.opening(), one.opening) << "case " << &one - cases;
  }
}

}  // namespace
