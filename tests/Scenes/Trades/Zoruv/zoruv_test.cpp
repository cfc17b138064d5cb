/*
 * Checks missions, a savings box and stages that end by countdown, on a panel opened as in the
 * game. Prepared clubs serve the tests of payment; canned 2090 answers serve those of stages,
 * since they fix the countdown and the mission list. A test that needs its own answer from the
 * start leaves the screen, sets the answer and opens the screen again.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "sample/tour/view.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct Zoruv : GameTest {
  void enter(const std::string& prepare) {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("ZoruvLayer");
    step(1);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(Zoruv, MissionsFillTheSavingsBoxAndATicketPaysItOut) {
  enter("club.zoruv.stage, club.zoruv.saved = 3, 90");
  const long long before = diamonds();
  press("claim 2");  // a mission that returns each day
  EXPECT_TRUE(shows(texts::activitytwo("jy_finishTaskTitle", 1, 0)));
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_EQ(diamonds(), before + 20);
  press("claim 1");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_EQ(text("saved"), "140");
  press("extract");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  // 20 from the first mission plus the 140 saved. The two missions had raised the savings from 90
  // to 140.
  EXPECT_EQ(diamonds(), before + 160) << "once";
  EXPECT_EQ(text("saved"), "0");
  press("extract");
  // The box is empty now, so the second press sends nothing.
  EXPECT_EQ(net().count("2093"), 1);
  EXPECT_EQ(TipUtil::getInstance()->getZorUvStatus(), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(Zoruv, NewMissionsNeedTwoConfirmationsWhileRewardsWait) {
  enter("club.zoruv.round = 1");
  const long long before = diamonds();
  press("suaxinrenwu");
  EXPECT_TRUE(shows("还有奖励没有领取"));
  press("ok");
  EXPECT_TRUE(shows(texts::activitytwo("jy_refreshContent", 200)));
  press("ok");
  EXPECT_EQ(diamonds(), before - 200);
  EXPECT_TRUE(has("go 1")) << "the three matches of before don't count again";
  // One diamond short of the price of 200: both confirmations still appear, but no second 2092
  // goes out.
  user().teamInfo.setDiamond(199);
  press("suaxinrenwu");
  press("ok");
  press("ok");
  EXPECT_EQ(net().count("2092"), 1);
}

TEST_F(Zoruv, AStageWhoseTimeIsUpIsReloadedOnlyOnce) {
  enter("");
  // Status 0 gives the mission a claim button, status 1 a go button.
  answerWith(2090, R"({"stage":1,"countDown":0,"missionList":[{"missionId":1,"status":0}]})");
  net().forget();
  show(make<Layer>())->add(makeScreen("ZoruvLayer", 5303));
  step(5);
  // Once for opening and once for the countdown of 0. The reloaded answer has a countdown of 0 as
  // well and must not start a loop.
  EXPECT_EQ(net().count("2090"), 2);
  press("claim 1");
  EXPECT_EQ(net().count("2091"), 0);
  EXPECT_TRUE(shows(texts::activitytwo("phaseOver")));
}

TEST_F(Zoruv, TheNextStageIsLoadedWhenTheCountdownEnds) {
  enter("");
  back();
  answerWith(2090, R"({"stage":1,"countDown":3})");
  net().forget();
  openScreen("ZoruvLayer");
  step(1);
  EXPECT_EQ(net().count("2090"), 1);
  answerWith(2090, R"({"stage":2,"countDown":0})");
  // Moves the game clock past the countdown of 3 without waiting for it.
  SchedulerUtil::getInstance()->serverTime += 3;
  step(5);
  EXPECT_EQ(net().count("2090"), 2);
}

TEST_F(Zoruv, AMissionOpensTheDailyTasks) {
  enter("");
  back();
  answerWith(2090, R"({"stage":1,"countDown":99,"missionList":[{"missionId":1,"status":1,"jump":21}]})");
  openScreen("ZoruvLayer");
  step(1);
  press("go 1");
  step(1);
  EXPECT_EQ(seen::className(*sample::topScreen()), "EveryDayLayer");
}

TEST_F(Zoruv, TheConfirmationForNewMissionsClosesWhenItsStageEnds) {
  enter("");
  back();
  answerWith(2090, R"({"stage":1,"countDown":8,"freshDiamond":0,"missionList":[{"missionId":1,"status":1}]})");
  openScreen("ZoruvLayer");
  step(1);
  press("suaxinrenwu");
  EXPECT_TRUE(has("ok"));
  // The next stage has another price, 50 instead of 0, so a confirmation left open would belong to
  // a stage that is over.
  answerWith(2090, R"({"stage":3,"countDown":99,"freshDiamond":50,"missionList":[{"missionId":1,"status":1}]})");
  SchedulerUtil::getInstance()->serverTime += 8;
  step(5);
  EXPECT_FALSE(has("ok"));
}

}  // namespace
