// The slot machine and the lucky cat.
#include "Control/Doors.h"
#include "Scenes/Draws/Slots/PlutusCat.h"
#include "Scenes/Draws/Slots/Reel.h"
#include "Scenes/Draws/Slots/SlotMachine.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

// Covers two pages that share the Reel class. For the slot machine, 1302 loads the page and 1303
// sends a bet; for the cat, 1813 loads the stake and 1814 draws. Request 1569 loads the shop.
// Tests that need the hub around the page use openFromHub(), the others put the page on a bare
// layer.
class Slots : public GameTest {
 protected:
  void openFromHub(int icon) {
    showHome();
    openScreen("ActivityLayer", icon);
    step(1);
  }
  void pull() {
    // The drag starts in the middle of the ball, converted to world coordinates because the ball's
    // own size is in local ones.
    const Vec ball = node("ball")->toWorld(node("ball")->size().middle());
    dragAt(ball, {0, -190});
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(Slots, ASpinCostsItsBetAndEarnsPoints) {
  openFromHub(1042);
  const long long before = diamonds();
  pull();
  EXPECT_TRUE(shows("请先选择下注数量"));
  step(2);
  EXPECT_EQ(net().count("1303"), 0);
  press("bet 2");
  pull();
  // The bets are locked while the reels turn, and free again once the result is in.
  EXPECT_FALSE(canTap("bet 1"));
  step(6);
  EXPECT_EQ(sent("1303", "type"), "2");
  EXPECT_EQ(diamonds(), before - 100);
  EXPECT_EQ(text("fruit"), "果点：340");
  EXPECT_TRUE(canTap("bet 1"));
  press("paihang");
  EXPECT_TRUE(shows("我的果点：340"));
  press("close");
  expectSameAfterNewLogin(*this);
}

TEST_F(Slots, TheShopOfTheSlotMachineSellsForPointsAtTheDiscount) {
  openFromHub(1042);
  press("store");
  step(0.5f);
  EXPECT_TRUE(shows("折扣价：200 果点"));
  press("buy 107002");
  // The discounted price of 200 leaves 40 of 240 points.
  EXPECT_EQ(text("balance"), "果点：40");
  EXPECT_EQ(net().count("1569"), 2) << "the list is loaded again";
  EXPECT_FALSE(node<ControlButton>("buy 107002")->isEnabled());
  expectSameAfterNewLogin(*this);
}

TEST_F(Slots, AMailBringsThePrizeOfTheWeekButNoneForASingleBet) {
  playAs(Account::Manager, "club.fruit = 150");
  const Json::Value before = onServer("#club.mails");
  onServer("weekly.slots(club)");
  // With 150 points the weekly run must add no mail; with 9000 the mail carries 200 diamonds.
  EXPECT_EQ(onServer("#club.mails"), before);
  onServer("club.fruit = 9000 weekly.slots(club)");
  EXPECT_EQ(onServer("find(club.mailGoods[1304], {id = DIAMOND}).num").asInt(), 200);
}

TEST_F(Slots, ARefusedBetStopsTheReelsAndReloadsThePage) {
  show(make<Layer>())->add(makeScreen("ActivitySlotMachineLayer", 5217));
  step(0.5f);
  net().trouble("1303", TestNet::Trouble::Refused);
  press("bet 1");
  pull();
  step(6);
  // The first load came with opening the page, the second follows the refusal.
  EXPECT_EQ(net().count("1302"), 2);
  SlotMachine& machine = *as<SlotMachine>(node("ball")->parent());
  EXPECT_FALSE(machine.isTurning());
  EXPECT_EQ(node("ball")->position(), machine.getQiuBeginPosition());
  // Moves the lower end of the ball's path up, so that the same pull can no longer take it past
  // the middle.
  machine.setQiuEndPosition({517, 350});
  pull();
  EXPECT_EQ(net().count("1303"), 1) << "the ball stops before the middle, so no draw is sent";
}

TEST_F(Slots, ABetIsPaidForEvenIfThePlayerLeavesBeforeTheResponse) {
  const long long before = diamonds();
  show(make<Layer>())->add(makeScreen("ActivitySlotMachineLayer", 5217));
  step(0.5f);
  press("bet 3");
  // The response is held back until the page is closed, so the payment cannot depend on the page
  // still being there.
  net().hold();
  pull();
  close();
  net().release();
  step(0.5f);
  EXPECT_EQ(diamonds(), before - 150);
}

TEST_F(Slots, ReelsStopOnTheirSymbolsAtAnyFrameRate) {
  // The coarse frame of 0.4 seconds can jump far in one step, yet must end on exactly the same
  // offsets as the fine one.
  for (const float frame : {1 / 60.0f, 0.4f}) {
    auto* machine = show(make<SlotMachine>());
    machine->start();
    machine->stop(10, 2, 99);  // symbol 99 does not exist: the reel stops at the first one
    // The limit of 60 seconds ends the loop if a reel fails to stop; the offsets then tell.
    for (float time = 0; time < 60 && machine->isTurning(); time += frame) stage::step(frame);
    std::vector<float> offsets;
    for (const Ref<Node>& child : machine->children())
      if (const auto* reel = as<Reel>(child.get())) offsets.push_back(reel->offset());
    // The values fit (symbol - 1.5) x 129 on a strip of ten symbols. Symbol 10 gives 1096.5 and
    // symbol 2 gives 64.5. The first symbol gives -64.5, which wraps by 1290 to 1225.5.
    EXPECT_EQ(offsets, (std::vector{1096.5f, 64.5f, 1225.5f})) << frame;
  }
}

TEST_F(Slots, TheShopLoadsItsPricesAgainWhenADiscountEnds) {
  answerWith(
      1569,
      R"({"remainingTime":900,"propList":[{"id":107002,"activityType":2,"price":500,"disCountPrice":200,"remainingTime":2}]})");
  openFromHub(1042);
  press("store");
  step(0.5f);
  answerWith(1569, R"({"remainingTime":900,"propList":[{"id":107002,"price":500}]})");
  // The clock starts after the second answer is in place, so the discount's two seconds end in a
  // load that finds the plain price. That answer has no discount left, hence one reload and not
  // several.
  SchedulerUtil::getInstance()->start();
  step(10);
  EXPECT_EQ(net().count("1569"), 2);
}

// ---- the lucky cat

TEST_F(Slots, TheLuckyCatShowsAPrizeThatWasBookedOnce) {
  openFromHub(1005);
  const long long before = diamonds();
  press("go");
  EXPECT_FALSE(canTap("go"));
  ASSERT_TRUE(waitFor("ok"));
  // The stake of 100 and the prize of 96 are both booked before the dialog is closed. The same sum
  // is checked again after "ok", so closing it must not book the prize twice.
  EXPECT_EQ(diamonds(), before - 100 + 96);
  std::vector<float> offsets;
  for (const Ref<Node>& child : node<Node>("go")->parent()->children())
    if (as<PlutusCat>(child.get()))
      for (const Ref<Node>& reel : child->children()) offsets.push_back(as<Reel>(reel.get())->offset());
  // The reels show 00096 from the last digit to the first, 148 per digit. A zero rests at 1480,
  // the tenth place, not at 0.
  EXPECT_EQ(offsets, (std::vector<float>{6 * 148, 9 * 148, 1480, 1480, 1480}));
  step(1);
  press("ok");
  step(1);
  EXPECT_EQ(diamonds(), before - 100 + 96);
  EXPECT_EQ(text("stake"), "200");
  const int requestsBefore = net().count("1813");
  // The notification must cause exactly one more load of the page.
  notifications::post("plutusAddDiamondNotify");
  step(1);
  EXPECT_EQ(net().count("1813"), requestsBefore + 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(Slots, TheLuckyCatNeverPaysMoreThanItHasTaken) {
  playAs(Account::Veteran);
  const long long before = diamonds();
  for (int tries = 1; tries <= 6; ++tries) {
    onServer("ask(1814)");
    EXPECT_LE(onServer("club.diamond").asInt64(), before) << tries;
  }
}

TEST_F(Slots, TheLuckyCatTakesOnlyTheStakeThatItShows) {
  openFromHub(1005);
  press("go");
  ASSERT_TRUE(waitFor("ok"));
  step(1);
  // The refusal hits the load that follows the first prize, so the page still shows the old stake
  // of 100.
  net().troubleOnce("1813", TestNet::Trouble::Refused);
  press("ok");
  step(3);
  const long long before = diamonds();
  EXPECT_EQ(text("stake"), "100") << "the next stake is not known";
  // This press fetches and shows the stake of 200 without charging it. The next press is the one
  // that draws.
  press("go");
  EXPECT_EQ(diamonds(), before);
  EXPECT_EQ(text("stake"), "200");
  press("go");
  EXPECT_EQ(net().count("1814"), 2);
}

TEST_F(Slots, TheLuckyCatShowsItsPrizeEvenIfTheBalanceIsBelowTheNextStake) {
  playAs(Account::Manager, "club.diamond = 110");
  show(make<Layer>())->add(makeScreen("ActivityPlutusCatLayer", 5274));
  step(0.5f);
  // 110 - 100 + 5 = 15, which is too little for another draw.
  answerWith("1814", R"({"diamond":15,"addDiamond":5})");
  press("go");
  ASSERT_TRUE(waitFor("ok"));
  step(1);
  press("ok");
  step(1);
  press("go");
  EXPECT_EQ(net().count("1814"), 1);
  // The prize dialog was closed above, so this "ok" belongs to the dialog that answers the press
  // without a draw.
  EXPECT_TRUE(has("ok"));
}

}  // namespace
