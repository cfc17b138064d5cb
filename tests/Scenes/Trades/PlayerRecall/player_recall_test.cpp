/*
 * Checks both sides of the recall event: the player who invites others, and the one who returns,
 * enters a code and works through tasks day by day. The screens are built through their door name
 * on an empty layer, or pushed over the home screen where a task leads elsewhere. Request 1628
 * loads the inviting side and 1630 the tasks; 1631 starts them and 1632 sends a code. Rewards are
 * read from the change in diamonds.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/controls.h"
#include "sample/tour/view.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class PlayerRecall : public HomeTest {
 protected:
  void open(const char* door, int type) {
    SchedulerUtil::getInstance()->start();
    // The number handed to the screen is 5200 plus the type, so 50 gives 5250 and 51 gives 5251.
    show(make<Layer>())->add(makeScreen(door, 5200 + type));
    step(0.5f);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(PlayerRecall, APlayerWhoCallsOthersBackIsRewardedOnceForEachTask) {
  open("ActivityPlayerCallLayer", 50);
  const long long before = diamonds();
  press("copy");
  EXPECT_TRUE(shows("复制成功"));
  EXPECT_EQ(sent("1638", "type"), "5");
  press("claim 5001");
  EXPECT_EQ(diamonds(), before + 100);
  press("ok");
  step(3);
  // The button may vanish or stay without being tappable; both count as claimed.
  EXPECT_FALSE(has("claim 5001") && canTap("claim 5001"));
  EXPECT_EQ(net().count("1628"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(PlayerRecall, AReturningPlayerUsesACodeStartsHisTasksAndClaimsRewards) {
  open("ActivityPlayerBackLayer", 51);
  const long long before = diamonds();
  EXPECT_FALSE(has("claim 5121") && canTap("claim 5121")) << "not before he has started";
  press("use code");
  // An empty code is stopped by the client and sends no request.
  EXPECT_EQ(net().count("1632"), 0);
  step(3);
  type("invite code", onServer("ask(1628).inviteCode").asString());
  // The code just typed is the one the server hands out to this very club, so it must not pay.
  press("use code");
  EXPECT_EQ(diamonds(), before) << "his own";
  step(3);
  type("invite code", "XH123");
  press("use code");
  EXPECT_EQ(diamonds(), before + 100);
  press("ok");
  step(1);
  press("start");
  // The start has to be confirmed before the tasks of a day can be claimed.
  press("ok");
  EXPECT_EQ(net().count("1631"), 1);
  EXPECT_EQ(text("day"), "第二天");
  press("claim 5121");
  EXPECT_EQ(diamonds(), before + 200);
  press("ok");
  step(1);
  press("next day");
  EXPECT_EQ(text("day"), "第三天");
  EXPECT_FALSE(node<ControlButton>("next day")->isEnabled());
  EXPECT_TRUE(has("pr_noopen") || !canTap("claim 5131"));
  expectSameAfterNewLogin(*this);
}

TEST_F(PlayerRecall, TheTasksBeginAgainWithTheWeekInWhichTheyAreCounted) {
  // Runs on the server alone: the tasks are started and one is claimed, then the weekly steps have
  // to undo both.
  onServer("ask(1631) ask(1633, {id = 5121}) weekly.deeds(club) weekly.recall(club)");
  EXPECT_EQ(onServer("ask(1630).openStatus"), 0);
  EXPECT_EQ(onServer("ask(1630).awardList[2].taskList[1].awardStatus"), 0);
}

TEST_F(PlayerRecall, ATaskOpensTheScreenWhereItIsDone) {
  // The levels lie on both sides of each border: jump 35 changes its target at 35 and jump 37 at
  // 45. The last two jumps stay on the page.
  const struct {
    int jump, level;
    const char* screen;
  } cases[] = {{35, 34, "StadiumSceneModify"},      {35, 35, "SocietyLayer"},           {35, 45, "LegendStoryLayer"},
               {37, 44, "StadiumSceneModify"},      {37, 45, "TrainMainLayer"},         {37, 55, "PreTrainLayer"},
               {15, 80, "ActivityPlayerBackLayer"}, {32, 80, "ActivityPlayerBackLayer"}};
  for (const auto& [jump, level, screen] : cases) {
    user().teamInfo.setLevel(level);
    answerWith(1630, formatted(R"({"openStatus":1,"newDay":1,"awardList":[{"day":1,"taskList":[
                               {"id":1,"needNum":1,"jump":%d}]}]})",
                               jump));
    // Every round begins on a fresh home screen, so the screen opened by the round before cannot
    // be taken for the new one.
    openHome();
    LayerController::getInstance()->pushSubLayer(makeScreen("ActivityPlayerBackLayer", 5251));
    step(1);
    press("claim 1");
    step(1);
    EXPECT_EQ(seen::className(*sample::topScreen()), screen) << jump << " at " << level;
  }
}

TEST_F(PlayerRecall, TheTasksOfTheFirstDayOpenAtTheStart) {
  const char* state = R"({"openStatus":%d,"newDay":%d,"awardList":[{"day":1,"taskList":[{"id":1,"awardStatus":1}]}]})";
  answerWith(1630, formatted(state, 0, 0));
  // Day 0 has no picture or text of its own and causes a warning, which has to be announced before
  // the page opens.
  expectWarning("day0");
  open("ActivityPlayerBackLayer", 51);
  // The task could be claimed in the first answer too; what changes is the open status and the
  // day.
  answerWith(1630, formatted(state, 1, 1));
  press("start");
  press("ok");
  EXPECT_EQ(text("day"), "第一天");
  EXPECT_TRUE(canTap("claim 1"));
}

}  // namespace
