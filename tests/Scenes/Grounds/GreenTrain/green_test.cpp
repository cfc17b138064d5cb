/*
 * Drives the green training screen through presses and reads back its labels and the requests it
 * sent. A test first calls enter(), which opens the ground at club level 75 with the progress it
 * needs; challenge() then plays one attack to its result and returns to the screen.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/GreenTrain/GreenTrainingLayer.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"

namespace {

class GreenTraining : public ModeTest {
 protected:
  void enter(const std::string& prepare) {
    walkIn("GreenTrain001", "club.green.open = true club.level = 75 " + prepare);
    step(1);
  }
  // A failed ASSERT_TRUE leaves only this helper, so the calling test goes on with its own checks.
  void challenge() {
    press("greenAttack");
    ASSERT_TRUE(waitFor("tiaoguo000", 5));
    press("tiaoguo000");
    ASSERT_TRUE(waitFor("jieshu000", 5));
    press("jieshu000");
    step(1);
  }
};

TEST_F(GreenTraining, ADayOfChallengesBeatsABossAndOpensTheNext) {
  enter("club.green.progress = {50, 0, 0, 0} club.green.times = 1");
  Launcher::useScript();
  EXPECT_EQ(text("value"), "50/100");
  challenge();
  EXPECT_EQ(text("value"), "75/100");
  EXPECT_EQ(text("times"), "0/5");
  // No attempt is left, so this press offers more for 50. Confirming it gives 3/5, and the next
  // challenge adds 25 to the 75, which beats this boss and moves on to one at 0/100.
  press("greenAttack");
  EXPECT_TRUE(shows(texts::match("green_train_sureBuy", 50)));
  press("ok");
  EXPECT_EQ(text("times"), "3/5");
  EXPECT_FALSE(has("buy"));
  challenge();
  EXPECT_EQ(text("value"), "0/100");
  press("gift");
  EXPECT_TRUE(shows(texts::activity("prizeContent")));
  press("ok");
  press("before");
  step(1);
  EXPECT_EQ(text("value"), "100/100");
  EXPECT_TRUE(has("huigu"));
  EXPECT_FALSE(has("greenAttack"));
  press("gift");
  EXPECT_EQ(sent("2171", "bossId"), "1");
  press("ok");
  EXPECT_FALSE(canTap("gift"));
  press("before");
  step(1);
  EXPECT_EQ(sent("2172", "type"), "1");
  expectSameAfterNewLogin(*this);
}

TEST_F(GreenTraining, TheDaysCountersStayIfTheResponseToAPrizeHasNone) {
  enter("club.green.progress = {100, 100, 100, 100}");
  answerWith(2171, R"({"propList":[{"type":3,"id":714,"num":5}]})");
  const std::string times = text("times");
  press("gift");
  EXPECT_EQ(text("times"), times);
  press("ok");
  EXPECT_TRUE(canTap("gift"));
}

}  // namespace
