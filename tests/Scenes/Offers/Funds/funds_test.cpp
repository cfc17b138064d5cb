/*
 * Plays the fund, package and sign-in panels against a test server: a test opens a panel, presses
 * widgets by name and compares the player's money, the texts shown and the requests sent. Most
 * tests put one panel on a fresh layer and keep it in the fixture, so that the same object can be
 * taken off and put back. Answers set by hand must be in place before the request they are meant
 * for. Several tests end with a new login, to prove that client and server agree.
 */
#include "Control/Doors.h"
#include "Model/Cards/Card/PlayerConditions.h"
#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Offers/Funds/FundEveryDayPops.h"
#include "Scenes/Offers/Funds/WorthyPackageBoard.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/controls.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class Funds : public HomeTest {
 protected:
  void SetUp() override { SchedulerUtil::getInstance()->start(); }
  // Adds 5200 to the type, so 58 makes the panel with 5258.
  void open(const char* door, int type) {
    panel_ = Ref<Node>(show(make<Layer>())->add(makeScreen(door, 5200 + type)));
    step(0.5f);
  }
  // The same panel object returns, so whatever it remembers survives, unlike after a second
  // open(). The parent is read before the removal because a removed node no longer has one, and
  // panel_ is a Ref so that the panel outlives the second off the stage.
  void leaveAndReturn() {
    Node* hub = panel_->parent();
    panel_->remove();
    step(1);
    hub->add(panel_);
    step(0.5f);
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
  static long long coins() { return user().teamInfo.getCoin(); }
  Ref<Node> panel_;
};

TEST_F(Funds, AnInvestmentPaysOnEachOfItsDays) {
  openHome();
  openScreen("ActivityFundEveryDayLayer");
  step(1);
  const long long before = coins();
  long long had = diamonds();
  press("invest");
  EXPECT_EQ(coins(), before - 10000);
  // The second press falls into the running draw. It may bring only the message; the single 1688
  // counted below proves that no second investment was sent.
  press("invest");
  EXPECT_TRUE(shows("正在抽取基金"));
  EXPECT_FALSE(has("ok"));
  step(8);
  EXPECT_TRUE(shows("投资成功"));
  press("ok");
  EXPECT_EQ(net().count("1688"), 1);
  EXPECT_FALSE(node<Widget>("invest")->isTouchable());
  EXPECT_EQ(diamonds(), had) << "the first day has yet to pass";

  for (int day = 1; day <= 3; ++day) {
    // The days are 5, 6 and 7 March, and the home screen is opened anew on each so that the panel
    // starts from that day's state.
    setTime(formatted("2026-03-%02d 10:00:00", 4 + day));
    openHome();
    openScreen("ActivityFundEveryDayLayer");
    step(1);
    EXPECT_EQ(TipUtil::getInstance()->getActivityFundStatus(), 1);
    // Read after the new login, so that only the payout of 30 lies between this value and the
    // check.
    had = diamonds();
    press("invest");
    press("take");
    EXPECT_EQ(diamonds(), had + 30);
    EXPECT_EQ(TipUtil::getInstance()->getActivityFundStatus(), 0);
  }
  EXPECT_EQ(text("invest"), "") << "open again";
  EXPECT_TRUE(node<Widget>("invest")->isTouchable());
  PlayerConditions::getInstance()->fetch();  // as every morning at five: a night can bring an injury
  step(0.5f);
  expectSameButMoneyAfterNewLogin(*this);  // the nights have also brought points of the world ranking
}

TEST_F(Funds, AFundDrawThatWasLeftIsNotLost) {
  open("ActivityFundEveryDayLayer", 58);
  const long long before = coins();
  press("invest");
  // The refusal lasts through the return, so the panel cannot rely on 1687 to learn that a draw is
  // still running, yet the button must stay locked.
  net().trouble("1687", TestNet::Trouble::Refused);
  leaveAndReturn();
  EXPECT_EQ(coins(), before - 10000);
  EXPECT_FALSE(node<Widget>("invest")->isTouchable());
  step(10);
  EXPECT_FALSE(has("ok")) << "the draw is over";
  EXPECT_TRUE(canTap("btn_2"));
}

TEST_F(Funds, NewsOfFundDrawsIsRequestedUntilItIsStopped) {
  open("ActivityFundEveryDayLayer", 58);
  step(31);
  EXPECT_EQ(net().count("1690"), 2);
  node<ActivityFundEveryDayTime>("news")->stopFund();
  // One request at the opening and one about half a minute later make two. These 61 seconds would
  // leave room for further ones if stopFund() did not end them.
  step(61);
  EXPECT_EQ(net().count("1690"), 2);
}

TEST_F(Funds, ADrawWithoutAFundEndsAtOnce) {
  open("ActivityFundEveryDayLayer", 58);
  // The answer names no fund, so there is nothing to draw: the panel loads its state again, the
  // second 1687, and is free without any time passing.
  answerWith(1688, "{}");
  press("invest");
  EXPECT_EQ(net().count("1687"), 2);
  EXPECT_TRUE(canTap("btn_2"));
}

TEST_F(Funds, AnExpiredCountdownSendsNoRequests) {
  // A countdown of 0 must not count as one that has just ended; otherwise each answer would lead
  // to the next request.
  answerWith(1687,
             R"({"status":1,"countDown":0,"id":0,"fundList":[{"id":1,"icon":1,"propList":[{"type":3,"id":0}]}]})");
  open("ActivityFundEveryDayLayer", 58);
  step(5);
  EXPECT_EQ(net().count("1687"), 1);
  EXPECT_FALSE(has("img_light"));
  answerWith(1690, R"({"newsList":null})");
  step(60);
  EXPECT_TRUE(shows("等待第一位投资人"));
}

TEST_F(Funds, AReloadDoesNotChangeWhichGrowthFundIsBoughtAfterTheConfirmation) {
  // Both rounds refuse one load and then choose fund 2. In the second, the time for a repeat
  // passes while the confirmation is open, and the reload must not change the type that is sent.
  for (const bool isAnswered : {false, true}) {
    TestNet::answers().reset();
    playAs(Account::Manager);
    open("ActivityJijing", 16);
    net().troubleOnce("1267", TestNet::Trouble::Refused);
    as<HubPage>(panel_.get())->opened();
    leaveAndReturn();
    press("fund 2");
    press("qianyue");
    if (isAnswered) QuestionRetry::passTime(10);
    step(1);
    press("ok");
    EXPECT_EQ(sent("1268", "type"), "2") << isAnswered;
  }
}

TEST_F(Funds, AGrowthFundIsBoughtOnceAndPaysAtItsLevels) {
  open("ActivityJijing", 16);
  const long long before = diamonds();
  press("fund 2");
  press("qianyue");
  press("ok");
  EXPECT_EQ(sent("1268", "type"), "2");
  EXPECT_EQ(diamonds(), before - 1000);
  EXPECT_FALSE(node<ControlButton>("qianyue")->isEnabled());
  EXPECT_FALSE(node<Widget>("fund 1")->isTouchable());
  EXPECT_FALSE(node<Widget>("award 205")->isTouchable()) << "level 50";
  // The status counts the awards still to be claimed. Claiming runs from award 204 down to 201, so
  // the number of the next award equals the count that is left.
  for (const int ready : {4, 3, 2, 1}) {
    leaveAndReturn();
    TipUtil::getInstance()->purgeSelf();
    EXPECT_EQ(TipUtil::getInstance()->getJijingAwardStatus(), ready) << "neither a look nor a new login takes it";
    press(formatted("award %d", 200 + ready));
  }
  EXPECT_EQ(TipUtil::getInstance()->getJijingAwardStatus(), 0);
  // The fund costs 1000 and the four awards pay 550 apiece, 2200 together, so the player ends 1200
  // above the start.
  EXPECT_EQ(diamonds(), before - 1000 + 4 * 550);
  EXPECT_FALSE(node<Widget>("award 204")->isTouchable());
  expectSameAfterNewLogin(*this);
}

TEST_F(Funds, AGrowthFundNeedsALevelAVipLevelAndDiamonds) {
  // The first three rows miss one condition by one and meet the others; the last meets them
  // exactly. The limits of level 10, VIP 6 and 2000 diamonds are therefore inclusive.
  const struct {
    int level, vip, diamonds;
    const char* message;
  } cases[] = {
      {9, 6, 9999, "10级"}, {10, 5, 9999, "VIP等级不足"}, {10, 6, 1999, "钻石不足"}, {10, 6, 2000, "确定购买高级基金"}};
  for (const auto& [level, vip, diamonds, message] : cases) {
    open("ActivityJijing", 16);
    // Set after the panel is open: the check has to read the player's values at the press, not
    // those from loading.
    user().teamInfo.setLevel(level);
    user().teamInfo.setVip(vip);
    user().teamInfo.setDiamond(diamonds);
    press("fund 3");
    press("qianyue");
    EXPECT_TRUE(shows(message)) << message;
  }
}

TEST_F(Funds, AnUnknownGrowthFundCannotBeBought) {
  answerWith(1267, R"({"type":7,"remainTime":900,"primary":[{"id":1,"level":1,"diamond":5}]})");
  open("ActivityJijing", 16);
  EXPECT_TRUE(shows("投入 300 钻石，共返还 1320 钻石"));
  EXPECT_FALSE(node<ControlButton>("qianyue")->isEnabled());
}

TEST_F(Funds, APackageGivesItsGoodsOnceForEachPurchase) {
  open("ActivityWorthyPurchaseLayer", 69);
  const long long before = diamonds(), had = coins();
  press("package 3");
  EXPECT_EQ(text("cost"), "100");
  press("buy");
  EXPECT_EQ(sent("1757", "mallId"), "3");
  EXPECT_EQ(diamonds(), before - 100);
  EXPECT_EQ(coins(), had + 50000);
  step(1);
  press("ok");
  step(1);
  EXPECT_EQ(net().count("1756"), 2);
  EXPECT_NE(text("balance").find(std::to_string(before - 100)), std::string::npos);
  // Nothing is chosen again before this press, so the list reloaded after the first purchase must
  // have kept package 3.
  press("buy");
  EXPECT_EQ(sent("1757", "mallId"), "3") << "the same again";
  step(1);
  press("ok");
  step(1);
  expectSameAfterNewLogin(*this);
}

TEST_F(Funds, TheBarOfAPackageShowsTheProgressThroughItsDiscounts) {
  // The four levels take a quarter of the bar apiece. Discount 8 with 150 bought gives 25 for the
  // first level plus half of the next quarter, (150 - 100) / (200 - 100), so 37.5. At the last
  // level 500 bought gives 87.5 while 2 are left, but with -1 left the bar is already full at 401.
  const struct {
    int discount, bought, left;
    double percent;
  } cases[] = {{0, 0, -1, 0},     {0, 25, -1, -1},   {9, 50, -1, 0},   {9, 75, -1, 12.5}, {8, 150, -1, 37.5},
               {5, 401, -1, 100}, {5, 500, 2, 87.5}, {5, 600, 0, 100}, {6, 60, 1, 25},    {9, 20, 3, 0}};
  for (const auto& [discount, bought, left, percent] : cases) {
    WorPurPkgInfo package;
    package.setDiscount(discount);
    package.setBuyCount(bought);
    package.setRemainBuyCount(left);
    constexpr int kLevels[][3] = {{9, 50, 100}, {8, 100, 200}, {7, 200, 400}, {5, 400, 600}};
    for (const auto& [off, need, limit] : kLevels) {
      const auto level = make<DisCountInfo>();
      // The count is read before the level is stored, so the ids run from 0 to 3 in the order of
      // the table.
      level->setId(package.discountDic.count());
      level->setDesDiscount(off);
      level->setNeedCount(need);
      level->setLimitCount(limit);
      package.discountDic.set(level->getId(), level);
    }
    EXPECT_DOUBLE_EQ(WorthyPackageBoard::percentOf(package), std::max(percent, 0.0)) << discount << " " << bought;
  }
}

TEST_F(Funds, AllDaysOfTheLuxurySignInCanBeReachedInAMonth) {
  // Moves the clock, runs the given server code and only then asks, so the three numbers already
  // include that day's payment and claim.
  const auto state = [this](const char* day, const char* pay) {
    setTime(formatted("2026-%s 12:00:00", day));
    onServer(pay);
    const Json::Value sign = onServer("ask(1515)");
    return std::vector{sign["count"].asInt(), sign["awardNum"].asInt(), sign["sumMoney"].asInt()};
  };
  state("04-01", "club.funds.signed = 0");
  // Pays and claims on every second day, 2 to 30 April. The fifteenth time falls on the 30th and
  // gives 15, 15 and 90, so gaps between the days cost nothing. The first of the next month's days
  // asked about starts from zero.
  for (int day = 1; day <= 15; ++day)
    EXPECT_EQ(state(formatted("04-%02d", 2 * day).c_str(), "ask(1162, {rechargeId = 2}) ask('paid') ask(1516)"),
              (std::vector{day, day, 6 * day}));
  EXPECT_EQ(state("05-02", ""), (std::vector{0, 0, 0}));
}

TEST_F(Funds, TheLastClaimedDayRemovesTheRedDot) {
  open("ActivityLuxurySignLayer", 40);
  EXPECT_EQ(TipUtil::getInstance()->getLuxurySign(), 1);
  const long long before = diamonds();
  press("day 3");
  step(1);
  press("ok");
  press("day 4");
  step(1);
  press("ok");
  EXPECT_EQ(TipUtil::getInstance()->getLuxurySign(), 0);
  EXPECT_EQ(diamonds(), before);
  // Day 5 is not yet earned: the press leads to the recharge question, and the count of 1516 stays
  // at the two claims before.
  press("day 5");
  EXPECT_TRUE(shows("是否前往充值"));
  EXPECT_EQ(net().count("1516"), 2);
  press("ok");
  EXPECT_EQ(posted("bottommenu"), 1);

  answerWith(
      1515,
      R"({"count":1,"awardNum":0,"awardList":[{"day":1,"awardStatus":1,"propList":[{"type":14,"id":1,"num":1}]}]})");
  open("ActivityLuxurySignLayer", 40);
  answerWith(1516, R"({"awardList":[{"type":3,"id":714,"num":5}]})");
  press("day 1");
  EXPECT_EQ(diamonds(), before + 5);
  EXPECT_EQ(TipUtil::getInstance()->getLuxurySign(), 0);
  answerWith(1515, "{}");
  open("ActivityLuxurySignLayer", 40);
  EXPECT_TRUE(shows("eee"));
}

}  // namespace
