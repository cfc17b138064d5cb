/*
 * Plays the sample's career match in its scene, once to the end and once skipped, and checks that
 * both ways lead back to the screen below.
 */
#include "Scenes/Show/MatchCommon.h"
#include "Scenes/Show/MatchScene.h"
#include "tests/driver/game_test.h"

namespace {

class Match : public GameTest {
 protected:
  // Returns void because the ASSERT macros need it. The match counts as started once its skip
  // button is there.
  void start() {
    auto* screen = show(make<Layer>());
    ASSERT_TRUE(MatchCommon::getInstance()->startPlayerPveMatch(screen, "赤岭流浪者", 10100, {}));
    ASSERT_TRUE(waitFor("tiaoguo000", 15));
  }
};

TEST_F(Match, IsFollowedToItsEndAndLeadsBack) {
  start();
  EXPECT_EQ(text("home score"), "0");
  // Gives the match at most 60 seconds, with a picture every fourth.
  for (int second = 0; second < 60 && !has("result jieshu000"); ++second) {
    step(1);
    if (second % 4 == 0) picture("match-" + std::to_string(second) + ".png");
  }
  EXPECT_EQ(text("home score"), "2");
  EXPECT_EQ(text("away score"), "1");
  step(2);
  picture("match-result.png");
  tap("result jieshu000");
  step(1);
  EXPECT_EQ(stage::depth(), 1);
}

TEST_F(Match, CanBeSkippedAndLookedAtAgain) {
  start();
  step(3);
  tap("tiaoguo000");
  step(1);
  tap("result bstj000");
  step(2);
  picture("match-statistics.png");
  tap("bszr000");
  step(1);
  picture("match-lineup.png");
  tap("jieshu000");
  step(1);
  EXPECT_EQ(stage::depth(), 1);
}

}  // namespace
