/*
 * Drives jumps by guide and task numbers and checks where they lead. A jump may send a tab number
 * to an observer or change the stack of screens, so JumpWatcher records the first and the name of
 * the top screen reveals the second. SetUp opens page 1 over a main layer, and the tests set the
 * user's levels before the jumps that depend on them.
 */
#include "Control/Jumps.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "tests/driver/game_test.h"

namespace {

const Door jumpTarget{"jump target", [](int page) {
                        auto screen = make<Layer>();
                        screen->setName(formatted("page %d", page));
                        return screen;
                      }};

class JumpWatcher : public Layer {
 public:
  bool init() override {
    observe("bottommenu", &JumpWatcher::onTab);
    observe("activitylayer", &JumpWatcher::onTab);
    return true;
  }
  int tab = 0;

 private:
  void onTab(int number) { tab = number; }
};

class Jumps : public GameTest {
 protected:
  void SetUp() override {
    home_ = show(make<JumpWatcher>());
    screens().setParentLayer(home_);
    screens().addMainLayerWithTag(make<Layer>(), 1);
    screens().jumpToMainLayerByTag(1);
    openScreen("jump target", 1);
  }
  static LayerController& screens() { return *LayerController::getInstance(); }
  static std::string onTop() { return screens().getCurLayer()->name(); }
  JumpWatcher* home_ = nullptr;
};

TEST_F(Jumps, JumpsToGoalsOfTheGuideDependOnTheirLevel) {
  const struct {
    int number, level, tab;
  } cases[] = {{1, 1, 2},   {2, 16, 3},  {2, 17, 0},  {7, 9, 3},   {7, 10, 0}, {8, 1, 0},  {9, 99, 3},
               {24, 24, 3}, {25, 29, 3}, {25, 30, 0}, {27, 24, 3}, {26, 1, 0}, {0, 50, 0}, {32, 50, 0}};
  for (const auto& [number, level, tab] : cases) {
    user().teamInfo.setLevel(level);
    // Clears the last result, because a refused jump sends nothing and would leave the old tab.
    home_->tab = 0;
    jumpByGuide(number);
    EXPECT_EQ(home_->tab, tab) << number << " at level " << level;
  }
}

TEST_F(Jumps, OwnRulesForJumpsComeFirstAndTheFirstFittingOneIsUsed) {
  static constexpr Jump kOwn[] = {Jump::over(1, "jump target", 45).fromLevel(45),
                                  Jump::inPlace(1, "jump target", 35).fromLevel(35), Jump::nothing(5).upTo(6)};
  // Both own rules for guide 1 fit level 45, so their order in kOwn decides. At 44 only the second
  // one fits.
  user().teamInfo.setLevel(45);
  jumpByGuide(1, kOwn);
  EXPECT_EQ(onTop(), "page 45");
  user().teamInfo.setLevel(44);
  jumpByGuide(1, kOwn);
  EXPECT_EQ(onTop(), "page 35");
  // The range from 5 up to 6 covers this number and swallows the jump.
  jumpByGuide(6, kOwn);
  EXPECT_EQ(home_->tab, 0);
  // No own rule for guide 1 fits below 35, so the common rule takes over and sends tab 2.
  user().teamInfo.setLevel(34);
  jumpByGuide(1, kOwn);
  EXPECT_EQ(home_->tab, 2);
  // Page 35 took the place of page 45, so closing one screen leads back to the page 1 of SetUp.
  jumpByTask(40);
  EXPECT_EQ(onTop(), "page 1");
}

TEST_F(Jumps, AJumpToAClosedTaskShowsTheReason) {
  ActivityUtil::getInstance()->activityDic.clear();
  jumpByTask(10);
  EXPECT_TRUE(shows("活动尚未开启"));
  ActivityUtil::getInstance()->activityDic.need(1);
  jumpByTask(10);
  EXPECT_EQ(home_->tab, 1046);

  user().teamInfo.setLevel(10);
  user().teamInfo.setStadiumLevel(1);
  EXPECT_TRUE(hasLevelForTask(5));
  EXPECT_TRUE(hasLevelForTask(33));
  // Checked before the refusals, so that the tip found below must come from them.
  EXPECT_FALSE(shows("等级不足"));
  user().teamInfo.setLevel(9);
  user().teamInfo.setStadiumLevel(0);
  EXPECT_FALSE(hasLevelForTask(5));
  EXPECT_FALSE(hasLevelForTask(33));
  EXPECT_TRUE(shows("等级不足"));
}

}  // namespace
