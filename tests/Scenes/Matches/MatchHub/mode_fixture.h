#pragma once
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// A competition, reached by taps from the home screen through the hub of matches.
class ModeTest : public HomeTest {
 protected:
  void walkIn(const char* tile, const std::string& prepare) {
    goHome(prepare, kAllLearnt);
    press("match001");
    press(tile);
  }
  // Watches the line-ups and the match, leaves the result, and waits until the screen that started it shows "backAt".
  void watchMatchAndLeave(const char* backAt) {
    for (int i = 0; i < 100 && !has("home score"); ++i) {
      step(0.5f);
      if (!has("home score")) tapAt({320, 200});
    }
    ASSERT_TRUE(has("home score"));
    MatchCommon::leave(MatchCommon::getInstance()->kind());
    ASSERT_TRUE(waitFor(backAt));
    step(0.5f);
  }
  // Plays a lesson: taps where it points until it ends.
  void playLesson(int lesson, const std::string& prepare = "") {
    goHome(prepare, lesson);
    for (int hint = 0; hint < 20 && user().getHelpStep() == lesson && (has("speech") || has("here")); ++hint) {
      tapAt(has("speech") ? Vec{320, 200} : NewbieHelper::middleOf(*node("here")));
      step(2.5f);
    }
    EXPECT_GT(user().getHelpStep(), lesson);
  }

 private:
  static constexpr int kAllLearnt = 100;

  void goHome(const std::string& prepare, int lesson) {
    playAs(Account::Manager, prepare);
    user().setHelpStep(lesson);
    showHome();
  }
};
