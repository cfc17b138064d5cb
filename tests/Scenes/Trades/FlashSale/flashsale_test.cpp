/*
 * Covers the flash sale: buying at a reduced price, rush purchases that open at a set time, and
 * the entrance on the home screen. Request 1958 loads the sale, 1959 buys and 1960 buys in a rush.
 * Several tests replace the answer to 1958 while the page is open and step the clock, to see when
 * the client asks again and whether the rush button opens. Where a countdown matters, the
 * scheduler is started before the home screen opens.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/FlashSale/FlashSalePops.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct FlashSale : HomeTest {
  void enter(const std::string& prepare) {
    playAs(Account::Manager, prepare);
    openHome();
    openScreen("DoubleElevenLayer");
    step(1);
  }
};

TEST_F(FlashSale, AReducedPriceNeedsAConfirmationAndARushPurchaseDoesNot) {
  enter("club.diamond = 500");
  press("buy 1");
  press("cancel");
  EXPECT_EQ(net().count("1959"), 0);
  press("buy 1");
  press("ok");
  EXPECT_EQ(sent("1959", "goodsId"), "1");
  // The purchase costs 300, so 500 become 200. The rush below costs 99 and leaves 101, too little
  // for a second purchase at 300.
  EXPECT_EQ(user().teamInfo.getDiamond(), 200);
  EXPECT_TRUE(shows("(1/3)"));
  press("rush 1");
  EXPECT_EQ(net().count("1960"), 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), 101);
  press("buy 1");
  press("ok");
  EXPECT_EQ(net().count("1959"), 1) << "too few diamonds";
  expectSameAfterNewLogin(*this);
}

TEST_F(FlashSale, ACancelledPurchaseCallsItsCallback) {
  show(make<Layer>());
  const auto goods = make<GoodsExVo>();
  DoubleElevelBuyPop::show(
      "", goods, {}, +[] { CommonTip::show("not bought"); });
  press("cancel");
  EXPECT_TRUE(shows("not bought"));
  EXPECT_FALSE(has("cancel"));
}

TEST_F(FlashSale, ARushOpensWhileThePlayerWaitsForIt) {
  setTime("2026-03-04 10:29:40");
  SchedulerUtil::getInstance()->start();
  openHome();
  openScreen("DoubleElevenLayer");
  step(1);
  scrollTo("rush 3", "sale");
  EXPECT_FALSE(node<Button>("rush 3")->isTouchable());
  const int before = net().count("1958");
  // From 10:29:40 the steps of 1 and 24 seconds lead to at least 10:30:05, just past the start of
  // the rush, and the sale may be loaded one more time by then.
  step(24);
  EXPECT_EQ(net().count("1958"), before + 1);
  scrollTo("rush 3", "sale");
  press("rush 3");
  EXPECT_EQ(sent("1960", "goodsId"), "3");
  // The countdown is at zero but the status still says that the rush has not begun. The client has
  // to ask again, though not in every frame: one to three requests in ten seconds.
  answerWith("1958", R"({"countDown":9,"userGoodsList":[{"id":1,"canRush":1,"rushStatus":1,"countDown":0}]})");
  openScreen("DoubleElevenLayer");
  step(0.5f);
  net().forget();
  step(10);
  EXPECT_GE(net().count("1958"), 1) << "the server is not there yet";
  EXPECT_LE(net().count("1958"), 3);
}

TEST_F(FlashSale, TheSaleIsReloadedWhenARushStartsAndAgainIfTheServerIsBehind) {
  SchedulerUtil::getInstance()->start();
  openHome();
  // Phase 1 is a rush that is still to come, phase 0 one that is open.
  const auto rushIs = [&](int phase, int seconds) {
    answerWith("1958", formatted(R"({"countDown":99,"userGoodsList":[
      {"id":1,"canRush":1,"rushNum":3,"rushStatus":%d,"countDown":%d}]})",
                                 phase, seconds));
  };
  for (const bool isBehind : {false, true}) {
    rushIs(1, 5);
    openScreen("DoubleElevenLayer");
    step(1);
    // The countdown of five seconds runs out during the next step, and this is the answer the
    // reload then gets. In the second round it still says "not yet", so the button stays closed
    // until a further reload within two seconds.
    isBehind ? rushIs(1, 0) : rushIs(0, 60);
    step(5);
    EXPECT_EQ(node<Button>("rush 1")->isTouchable(), !isBehind);
    rushIs(0, 60);
    step(2);
    EXPECT_TRUE(node<Button>("rush 1")->isTouchable());
  }
}

TEST_F(FlashSale, ARushThatStartedOutOfViewIsOpenWhenItsRowAppears) {
  SchedulerUtil::getInstance()->start();
  openHome();
  const auto saleWith = [](const char* rush) {
    return formatted(R"({"countDown":99,"userGoodsList":[{"id":1},{"id":2},{"id":3},{"id":4},
      {"id":5,"canRush":1,"rushNum":3,%s}]})",
                     rush);
  };
  answerWith("1958", saleWith(R"("rushStatus":1,"countDown":5)"));
  openScreen("DoubleElevenLayer");
  step(10);
  // The countdown ended after five of these ten seconds, but a row out of view does not ask for a
  // reload.
  EXPECT_EQ(net().count("1958"), 1);
  answerWith("1958", saleWith(R"("rushStatus":0,"countDown":60)"));
  scrollTo("rush 5", "sale");
  step(3);
  EXPECT_EQ(net().count("1958"), 2);
  EXPECT_TRUE(canTap("rush 5"));
}

TEST_F(FlashSale, TheHomeScreenOpensTheSaleDuringItsHours) {
  // The entrance is missing at first and has to appear within the eight seconds below, without the
  // home screen being opened again.
  playAs(Account::Manager, "club.flashSale.window = '5-600'");
  SchedulerUtil::getInstance()->start();
  openHome();
  EXPECT_FALSE(has("eleven"));
  step(8);
  press("eleven");
  step(1);
  EXPECT_TRUE(has("buy 1"));
}

}  // namespace
