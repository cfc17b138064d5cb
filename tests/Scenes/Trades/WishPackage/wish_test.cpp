/*
 * Tests packages whose contents the player chooses before paying. Wishes are saved with request
 * 2291, an order is placed with 1162, and the payment runs through a simulated phone whose reply
 * and delay the tests control. The phone and the server may disagree for a while, so several tests
 * check when a purchase is confirmed and when another order needs a question first.
 */
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct Wishes : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("WishPackageLayer");
    step(1);
  }
};

TEST_F(Wishes, WishesAreChosenAndPaidFor) {
  enter();
  SchedulerUtil::getInstance()->start();
  // No wishes are chosen yet, so the button leads to a tip and not to a request.
  press("btn", 2);  // packages are sorted by price, and the free one comes first
  EXPECT_TRUE(shows(texts::activity("wishPackageTip1")));
  EXPECT_EQ(net().count("2292"), 0);
  press("pro1", 2);
  for (const char* wish : {"wish 9", "wish 4", "wish 3"}) press(wish);
  // A fourth wish is refused, as a package holds three.
  press("wish 2");
  EXPECT_TRUE(shows(texts::activity("wishPackageTip", 3)));
  press("btn", 1);  // takes the first wish back
  press("wish 1");
  press("btn1");
  // The wishes were left in the order 4, 3, 1 but are sent sorted.
  EXPECT_EQ(sent("2291", "idStr"), "1-3-4");
  EXPECT_EQ(sent("2291", "gear"), "3");

  phone().answer("ucPay", {});
  press("btn", 2);
  phone().say("ucPayResultResp", "-1");
  step(1);
  EXPECT_FALSE(shows(texts::activity("de_goumai_succ"))) << "the payment was called off";
  EXPECT_EQ(net().count("2290"), 2);
  step(3);
  const int before = onServer("club.diamond").asInt();
  // Books the payment on the server first. The notification then lets the client find it there.
  onServer("ask('paid')");
  notifications::post("buyFinishNotify");
  step(1);
  EXPECT_TRUE(shows(texts::activity("de_goumai_succ")));
  EXPECT_EQ(onServer("club.diamond").asInt(), before + 60);
  step(31);  // the next poll brings the diamonds
  expectSameAfterNewLogin(*this);
}

TEST_F(Wishes, AChosenPackageShowsItsContentsAndCanBeRemoved) {
  enter();
  press("pro1", 2);
  press("wish 10");
  EXPECT_EQ(text("lab2"), "1/3");
  pressIn("pro1", "神秘礼盒");
  EXPECT_TRUE(shows(texts::popup("libao")));
  press("ok");
  const Rect cancel = seen::area(*node("btn"));
  // Taps 3 units inside the button's edge, since a tap on its middle would not reach the overlap.
  tapAt({cancel.middle().x, cancel.y + cancel.height - 3});  // where the package's icon overlaps the button
  EXPECT_EQ(text("lab2"), "0/3");
}

TEST_F(Wishes, AFreePackageIsClaimedOnce) {
  enter("club.wishes.chosen = {[2] = '2-10'}");
  const long long before = user().teamInfo.getDiamond();
  // The list cannot be loaded after the claim, so the client has to mark the package as taken by
  // itself.
  net().trouble("2290", TestNet::Trouble::Refused);
  press("btn", 1);
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), before + 20);
  EXPECT_TRUE(shows(texts::activity("have_to_buy")));
  const auto isOffered = [](Node* button) { return as<Widget>(button)->isTouchable(); };
  EXPECT_EQ(std::ranges::count_if(find("btn"), isOffered), 2);
  expectSameAfterNewLogin(*this);
}

TEST_F(Wishes, WishesCanBeSavedWhileTheListIsStillLoading) {
  enter("club.wishes.chosen = {[2] = '2-10'}");
  // Slowed down only after the first list has arrived. The reload that follows the claim is then
  // still under way when the wishes are saved.
  net().setSlow("2290", 360);
  press("btn", 1);
  press("ok");
  press("pro1", 2);
  for (const char* wish : {"wish 1", "wish 2", "wish 3"}) press(wish);
  press("btn1");
  EXPECT_EQ(sent("2291", "idStr"), "1-2-3");
}

TEST_F(Wishes, APurchaseIsConfirmedEvenIfTheServerLearnsOfItLater) {
  enter("club.wishes.chosen = {[3] = '1-3-4'}");
  phone().answer("ucPay", {});
  press("btn", 2);
  // The phone reports the payment as called off, yet the server books it later. A further order
  // therefore asks first.
  phone().say("ucPayResultResp", "-1");
  step(5);
  press("btn", 2);
  EXPECT_EQ(net().count("1162"), 1) << "another one is paid for only after a question";
  press("ok");
  EXPECT_EQ(net().count("1162"), 2);
  phone().say("ucPayResultResp", "-1");
  for (int payment = 0; payment < 2; ++payment) {
    onServer("ask('paid')");
    EXPECT_TRUE(waitFor(texts::activity("de_goumai_succ"), 15)) << payment;
    // Gives the message time to go, so that the second payment has to bring one of its own.
    step(3);
  }
  // Both payments are confirmed by now, so this order goes through without a question.
  press("btn", 2);
  EXPECT_EQ(net().count("1162"), 3);
  step(31);
  expectSameAfterNewLogin(*this);
}

TEST_F(Wishes, AThirdOrderNeedsAConfirmationWhileTheSecondPaymentIsAwaited) {
  enter("club.wishes.chosen = {[3] = '1-3-4'}");
  phone().setPaymentDelay(10);
  press("btn", 2);
  // The first order keeps its delay of 10 seconds and the second takes 30. When the first arrives
  // and the count shows 1/3, the second is still open, so a third order has to ask.
  phone().setPaymentDelay(30);
  press("btn", 2);
  EXPECT_TRUE(shows("刚才的付款还在确认中"));
  press("ok");
  EXPECT_EQ(net().count("1162"), 2);
  EXPECT_TRUE(waitFor("1/3"));
  step(3);
  press("btn", 2);
  EXPECT_TRUE(shows("刚才的付款还在确认中"));
  EXPECT_EQ(net().count("1162"), 2);
}

TEST_F(Wishes, SteadyTapsPayOnlyOnceEvenIfThePaymentArrivesMeanwhile) {
  enter("club.wishes.chosen = {[3] = '1-3-4'}");
  // The place is worked out once, so the taps keep hitting it whatever lies over the button by
  // then. Ten taps half a second apart cover five seconds, long enough for the payment to arrive
  // in between.
  const Vec buy = seen::area(*node("btn", 2)).middle();
  for (int taps = 0; taps < 10; ++taps) {
    tapAt(buy);
    step(0.5f);
  }
  EXPECT_EQ(onServer("club.wishes.taken[3]").asInt(), 1);
  EXPECT_EQ(net().count("1162"), 1);
  press("ok");
  EXPECT_EQ(net().count("1162"), 1);
}

}  // namespace
