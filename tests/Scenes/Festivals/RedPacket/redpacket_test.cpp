/*
 * Red packets are opened in three places: the rebate panel, the New Year panel and a single large
 * packet. A test opens a screen, taps a packet and compares the purse with its value from before.
 * Goods are booked when the response arrives, ahead of the message that confirms them, so the
 * purse is checked on both sides of the confirmation. Server answers are replaced where a
 * countdown or a certain list of days is needed.
 */
#include "Control/Doors.h"
#include "Scenes/Festivals/RedPacket/ActivityRedPackage.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/reentry.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

class RedPackets : public GameTest {
 protected:
  // Puts the screen into a plain layer and keeps the pointer to it, so that a test can take the
  // panel out and put it back.
  void open(const char* door, int id) {
    panel_ = show(make<Layer>())->add(makeScreen(door, id));
    step(1);
  }
  // The message appears only after the packet's animation, hence the wait, and the extra second
  // lets it settle before the tap.
  void confirm() {
    ASSERT_TRUE(waitFor("ok"));
    step(1);
    press("ok");
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
  Node* panel_ = nullptr;
};

TEST_F(RedPackets, OnePacketAndThenEightGiveTheirGoodsOnce) {
  const long long before = diamonds();
  open("ActivityRedRebateLayer", 5241);
  press("packet2");
  EXPECT_EQ(sent("1524", "hbid"), "2");
  EXPECT_EQ(diamonds(), before + 28);
  // The opened packet is gone until the message is confirmed; then the full set is laid out again.
  EXPECT_FALSE(has("packet2"));
  confirm();
  EXPECT_TRUE(has("packet2"));
  press("openAll");
  EXPECT_EQ(sent("1524", "clickNum"), "8");
  // The eight add 66 + 18 + 88 + 28 = 200 to the 28 of the first. Confirming must not book them a
  // second time.
  EXPECT_EQ(diamonds(), before + 28 + 66 + 18 + 88 + 28);
  confirm();
  EXPECT_EQ(diamonds(), before + 28 + 66 + 18 + 88 + 28);
  EXPECT_FALSE(has("openAll")) << "two openings are left";
  press("about");
  EXPECT_TRUE(shows("已充值 1060"));
  expectSameAfterNewLogin(*this);
}

TEST_F(RedPackets, PacketsOpenAfterTheCountdownWhoseEndSendsOneRequest) {
  SchedulerUtil::getInstance()->start();
  answerWith("1523", R"({"status":0,"remaining":2,"activityStr":"20:00","hbList":[{"id":1,"name":"a"}]})");
  open("ActivityRedRebateLayer", 5241);
  press("packet1");
  EXPECT_TRUE(shows("20:00 才能打开红包"));
  EXPECT_EQ(net().count("1524"), 0);
  // The new answer has to be in place before the two seconds run out. It says 0 remaining, and
  // such a countdown must not end again and cause a third request.
  answerWith("1523", R"({"status":0,"remaining":0})");
  step(5);
  EXPECT_EQ(net().count("1523"), 2);
}

TEST_F(RedPackets, AllPacketsAreBackAfterOneWasOpenedWhileThePanelWasLeft) {
  open("ActivityRedRebateLayer", 5241);
  press("packet1");
  // The reference keeps the panel alive after it is removed from its parent; without it the panel
  // could be destroyed before it is added again.
  const Ref<Node> panel(panel_);
  Node* hub = panel->parent();
  panel->remove();
  confirm();
  // The reload is refused, so the packets can only come back from what the panel itself knows.
  net().trouble("1523", TestNet::Trouble::Refused);
  hub->add(panel);
  step(1);
  EXPECT_TRUE(has("packet1"));
}

TEST_F(RedPackets, TheLastAvailableNewYearPacketRemovesTheRedDot) {
  const long long before = diamonds();
  // newDay is 9 although only two days are listed, so the second is shown as the last one. Packet
  // 31 can be opened, while 32 asks for a VIP level and must not send 1561.
  answerWith("1560", R"({"newDay":9,"count":3,"dayList":[{},{"awardList":[{"id":31,"awardType":1,"awardStatus":1},
                     {"id":32,"awardType":1,"vipLevel":15,"awardStatus":0,"propList":[{"type":3,"id":717,"num":2}]}]}]})");
  TipUtil::getInstance()->setFestStatus(1);
  open("ActivityNewYearHbLayer", 5244);
  EXPECT_TRUE(shows("第2天") || has("previous"));
  press("next");
  EXPECT_TRUE(shows("还没有到这一天"));
  press("packet 32");
  EXPECT_TRUE(shows("VIP15 可以打开"));
  press("ok");
  EXPECT_EQ(net().count("1561"), 0);
  press("packet 31");
  EXPECT_EQ(diamonds(), before + 60);
  confirm();
  EXPECT_FALSE(node<Widget>("packet 31")->isTouchable());
  // Packet 31 was the only one that could be opened, so the mark set to 1 above has to be cleared
  // now.
  EXPECT_EQ(TipUtil::getInstance()->getFestStatus(), 0);
  EXPECT_EQ(diamonds(), before + 60);
  expectSameAfterNewLogin(*this);
}

TEST_F(RedPackets, AChosenDayStaysChosenAfterTheScreenReloads) {
  open("ActivityNewYearHbLayer", 5244);
  press("previous");
  // Entering again sends 1560 a second time. Were the choice lost, the next press would lead from
  // the third day to the second, and the button would still work.
  stage::enterAgain();
  step(1);
  EXPECT_EQ(net().count("1560"), 2);
  press("previous");
  EXPECT_FALSE(canTap("previous")) << "from the third day to the first";
}

TEST_F(RedPackets, TheLargePacketIsOpenedOnce) {
  const long long before = diamonds();
  show(make<ActivityRedPackage>());
  step(0.5f);
  press("package");
  EXPECT_EQ(diamonds(), before + 188);
  confirm();
  press("package");
  EXPECT_EQ(diamonds(), before + 188);
  expectSameAfterNewLogin(*this);
}

}  // namespace
