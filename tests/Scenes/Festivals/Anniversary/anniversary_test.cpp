/*
 * Plays the anniversary's activities: the bingo, the prize wheel, the tasks with their ranking,
 * and the shop. Most tests go through enter(), which can first change the club by a script and
 * then opens an activity by its number: 1015 is the bingo, 1017 the wheel and 1058 the tasks. They
 * check which requests a press sends, what stays blocked while a draw or spin runs, and that
 * prizes are booked even if the screen is left early. The movement of the wheel is tested on its
 * own, without a screen.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Festivals/Anniversary/GiftSpin.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct Anniversary : HomeTest {
  // The script has to run before the home screen opens, so that the screens start from the changed
  // club.
  void enter(int icon, const std::string& prepare = "") {
    if (!prepare.empty()) playAs(Account::Manager, prepare);
    openHome();
    openScreen("ActivityLayer", icon);
    step(1);
  }
  // The fatal check leaves only this helper, not the test that called it.
  void confirm() {
    ASSERT_TRUE(waitFor("ok"));
    step(1);
    press("ok");
  }
  // A missing entry is nil in Lua; "or 0" turns it into a number.
  long long bag(int item) { return onServer(formatted("club.bag[%d] or 0", item)).asInt64(); }
};

TEST(GiftSpins, TheWheelStopsInTheMiddleOfItsPrizesSector) {
  // A stop is ten turns, 3600 degrees, plus the place of the prize. With eight sectors of 45
  // degrees the middle of the third is 2 * 45 + 22.5 = 112.5, here 113, and that of the eighth
  // 337.5, here 338. If the wheel already stands on the prize, it makes another turn: 360 + 113.5
  // = 473.5.
  const struct {
    float angle;
    int from, to;
    float stop;
  } cases[] = {{0, 0, 3, 3600 + 113}, {0, 0, 8, 3600 + 338}, {113, 3, 4, 3600 + 158.5f}, {113, 3, 3, 3600 + 473.5f}};
  for (const auto& [angle, from, to, stop] : cases) {
    GiftSpin spin(angle, from, to);
    EXPECT_FLOAT_EQ(spin.stop, stop);
    // The upper limit ends the loop if the wheel does not stop. Between 400 and 600 frames are
    // about 7 to 10 seconds.
    int frames = 1;
    while (spin.step(1 / 60.0f)) ASSERT_LT(++frames, 600);
    EXPECT_GT(frames, 400);
    EXPECT_FLOAT_EQ(spin.angle, stop);
  }
  GiftSpin slow(0, 0, 8);  // with frames of four seconds
  // The steps are taken in the condition. Even such long frames must end exactly at the stop and
  // not beyond it.
  for (int i = 0; i < 100 && slow.step(4); ++i) {
  }
  EXPECT_FLOAT_EQ(slow.angle, slow.stop);
}

TEST_F(Anniversary, ARechargeAddsASpinForEach60Diamonds) {
  const int before = onServer("club.celebrationWheel.left").asInt();
  // 130 diamonds hold 60 twice; the remaining 10 give no spin.
  EXPECT_EQ(onServer("did('paid', 130) return club.celebrationWheel.left").asInt(), before + 2);
}

TEST_F(Anniversary, NumbersAreDrawnUntilALineOfTheBingoWins) {
  enter(1015, "club.bag[560001] = 38");
  const long long tickets = bag(560001);
  press("draw one");
  EXPECT_EQ(sent("1974", "drawNum"), "1");
  EXPECT_EQ(text("tickets"), std::to_string(tickets - 1));
  // A touch at the button's place, as the machine must ignore it while it runs.
  tapAt(node("draw one")->toWorld({35, 35}));
  EXPECT_EQ(net().count("1974"), 1) << "the machine runs";
  step(5);
  press("draw ten");
  EXPECT_EQ(sent("1974", "drawNum"), "10");
  step(10);
  press("draw ten");
  step(10);
  press("draw ten");
  step(10);
  bool claimed = false;
  // The places with a 5 in them surround the field of five by five: the ends of its rows and
  // columns and the corner.
  for (const char* place : {"0_5", "1_5", "2_5", "3_5", "4_5", "5_0", "5_1", "5_2", "5_3", "5_4", "5_5"}) {
    const int before = net().count("1976");
    if (!has(place)) continue;
    press("award " + std::string(place));
    // Which lines win depends on the numbers drawn, so awards that send nothing are skipped.
    // "claimed" makes sure that at least one was really tested.
    if (net().count("1976") == before) continue;
    claimed = true;
    confirm();
    press("award " + std::string(place));
    EXPECT_EQ(net().count("1976"), before + 1) << "claimed once";
    tapAt({5, 500});  // closes the message about the prize
    step(0.5f);
  }
  EXPECT_TRUE(claimed);
  press("draw ten");
  EXPECT_TRUE(shows(texts::activity("bingo_tip")));
  press("ljcz");
  press("ok");
  EXPECT_EQ(net().count("1975"), 1);
  press("ljcz");
  EXPECT_TRUE(shows(texts::activity("bingo_reset_tip1")));
  expectSameAfterNewLogin(*this);
}

TEST_F(Anniversary, TheLastNumbersOfTheBingoAreDrawnTogether) {
  // Fills the drawn numbers up to 92 of 99 with zeros, so "draw ten" can ask for no more than 7.
  enter(1015,
        "while #club.celebrationBingo.drawn < 92 do club.celebrationBingo.drawn[#club.celebrationBingo.drawn + 1] = "
        "0 end");
  press("draw ten");
  press("ok");
  EXPECT_EQ(sent("1974", "drawNum"), "7");
}

TEST_F(Anniversary, ABingoDrawThatWasLeftBlocksNoTouches) {
  enter(1015);
  press("draw ten");
  LayerController::getInstance()->popSubLayer();
  step(1);
  // Touches are blocked during a draw; leaving the screen must release them although the draw did
  // not end.
  EXPECT_FALSE(tappable().empty());
  openScreen("FourYearBingoLayer");
  step(1);
  press("draw one");
  EXPECT_EQ(net().count("1974"), 2);
}

TEST_F(Anniversary, TheWheelPaysOnceAndATapEndsItsSpin) {
  enter(1017);
  EXPECT_EQ(text("spins left"), "剩余次数：13");
  press("btn_one");
  EXPECT_EQ(sent("1970", "turnNum"), "1");
  tapAt({320, 500});
  step(0.5f);
  confirm();
  EXPECT_EQ(text("spins left"), "剩余次数：12");
  press("btn_ten");
  // The back key ends the spin just as the tap did. After it 12 - 10 = 2 spins are left, too few
  // for another ten.
  back();
  step(0.5f);
  confirm();
  press("btn_ten");
  EXPECT_TRUE(shows(texts::activity("turn_table_tip")));
  press("btn_lingqu1");
  EXPECT_EQ(sent("1971", "awardId"), "8801");
  confirm();
  EXPECT_TRUE(shows("(1/5)"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Anniversary, APrizeOfASpinThatWasLeftIsBooked) {
  enter(1017);
  press("btn_gift");
  step(1);
  // Leaves before the wheel has stopped, so the prize must not depend on the end of the animation.
  back();
  step(1);
  EXPECT_FALSE(tappable().empty());
  expectSameAfterNewLogin(*this);
}

TEST_F(Anniversary, TasksAreClaimedOrOpenTheirScreens) {
  enter(1058);
  EXPECT_EQ(TipUtil::getInstance()->getAnniversaryTaskStatus(), 1);
  for (const char* task : {"claim 1", "claim 8"}) {
    press(task);
    step(0.5f);
    EXPECT_TRUE(shows(texts::activity("lingqu")));
    EXPECT_FALSE(node<Button>(task)->isTouchable());
    step(3);
  }
  EXPECT_EQ(net().count("1732"), 2);
  press("ranking");
  EXPECT_EQ(text("own rank"), "我的排名：8") << "with the ten points of a task";
  press("zbd");
  EXPECT_EQ(text("own rank"), "我的排名：7") << "with those of the days before";
  // One request for each of the two rankings, today's and that of the days before.
  EXPECT_EQ(net().count("1733"), 2);
  back();
  step(0.5f);
  press("claim 3");
  EXPECT_TRUE(has("storeicon 1001")) << "the task opens the shop";
  expectSameAfterNewLogin(*this);
}

TEST_F(Anniversary, BadgesPayForGoodsInTheAnniversaryShop) {
  openHome();
  openScreen("FourYearStoreLayer");
  step(1);
  const long long badges = bag(560003);
  press("buy 123004");
  EXPECT_EQ(sent("1034", "num"), "1");
  EXPECT_EQ(bag(560003), badges - 15);
  EXPECT_TRUE(shows(formatted("庆典徽章：%lld", badges - 15)));
  expectSameAfterNewLogin(*this);
}

TEST_F(Anniversary, TheWheelSpinsAgainOnlyOnceItsNextPrizeIsLoaded) {
  enter(1017);
  press("btn_one");
  tapAt({320, 500});
  step(0.5f);
  // Set before the prize is confirmed, because the confirmation loads the wheel again and this
  // loading has to fail.
  net().troubleOnce("1969", TestNet::Trouble::Refused);
  confirm();
  press("btn_one");
  EXPECT_EQ(net().count("1970"), 1) << "not before it is known";
  step(1);
  EXPECT_EQ(text("spins left"), "剩余次数：12");
}

}  // namespace
