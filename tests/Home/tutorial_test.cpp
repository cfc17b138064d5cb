/*
 * Leads the beginner's guide through its stages by taps at fixed points and checks which lesson
 * follows. The user holds the lesson reached, the guide the one being shown with its stage.
 */
#include "Scenes/Home/NewbieHelper.h"
#include "Scenes/Home/NewbieHelperClick.h"
#include "Util/UserData.h"
#include "tests/driver/game_test.h"

namespace {

class Tutorial : public GameTest {
 protected:
  // Guide and user are shared between tests, so each test sets them back to lesson 3, with nothing
  // shown yet.
  Tutorial() {
    show(make<Layer>());
    user().setHelpStep(3);
    guide().setHelpStep(0);
    guide().setSubHelpStep(0);
  }
  static NewbieHelper& guide() { return *NewbieHelper::getInstance(); }
  static UserData& user() { return *UserData::getInstance(); }
};

TEST_F(Tutorial, ALessonGoesOnStageByStage) {
  guide().checkHelpStep(4, {100, 100});
  EXPECT_FALSE(has("speech")) << "the player is not there yet";
  guide().checkHelpStep(3, {320, 500});
  EXPECT_TRUE(has("speech"));
  tapAt({320, 100});  // the guide speaks on
  tapAt({320, 100});  // and then points
  EXPECT_FALSE(has("speech"));
  EXPECT_EQ(guide().getSubHelpStep(), 2);
  tapAt({50, 1000});
  EXPECT_EQ(posted("bottommenu"), 0) << "beside the ring nothing happens";
  tapAt({320, 500});
  EXPECT_EQ(posted("bottommenu"), 1);
  // The guide stands at stage 2, so a call for stage 4 has no effect.
  guide().checkHelpStep(3, 4, {});
  EXPECT_EQ(guide().getSubHelpStep(), 2) << "no stage is skipped";
}

TEST_F(Tutorial, LessonsFollowEachOther) {
  const struct {
    int now;
    bool home;
    int next;
  } cases[] = {{3, true, 4}, {6, true, 9}, {6, false, 7}, {13, true, 14}, {15, false, 16}};
  for (const auto& c : cases) {
    guide().setHelpStep(c.now);
    // The way a lesson ends matters: from 6 the home screen goes on to 9, the other call to 7.
    c.home ? guide().endCurHelpStep() : guide().endCurHelpStep3();
    EXPECT_EQ(user().getHelpStep(), c.next) << c.now;
  }
}

}  // namespace
