/*
 * Plays the recharge offers, from the order to the moment the server knows of the payment. The
 * phone's result and the server's booking are independent here: pay() only reports an unsuccessful
 * result, and a test books the payment on the server itself, or not at all. The chain panel learns
 * of a purchase by loading its list, 1704, again and comparing it with the bought package. The
 * other tests cover first recharges, rankings, rewards and point shops, mostly with answers set
 * before the panel opens.
 */
#include "Base/ConfigInfo.h"
#include "Control/Doors.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/controls.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class RechargeOffers : public HomeTest {
 protected:
  void SetUp() override { SchedulerUtil::getInstance()->start(); }
  void open(const char* door, int type) {
    panel_ = show(make<Layer>())->add(makeScreen(door, 5200 + type));
    step(0.5f);
  }
  // Goes from the home screen to this icon of the activity centre.
  void choose(int tag) {
    openHome();
    pressAndWait("ActivityLayer", 1);
    const std::string icon = formatted("activityicon %d", tag);
    // Drags the icons until the wanted one can be tapped, but at most 40 times, so that a missing
    // icon fails the test instead of looping for ever.
    for (int i = 0; i < 40 && !canTap(icon); ++i) drag("icons", {-250, 0});
    pressAndWait(icon, 0.5f);
  }
  void pay() {
    // The empty answer keeps the phone from reporting a result by itself, so the -1 below is the
    // only one. It must be set before the press that starts the payment.
    phone().answer("ucPay", {});
    press("goumai");
    phone().say("ucPayResultResp", "-1");
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
  Node* panel_ = nullptr;
};

TEST_F(RechargeOffers, ACancelledPaymentIsNoPurchase) {
  choose(1028);
  const int before = onServer("club.diamond").asInt();
  // With 1705 refused the purchase must stop there, before an order, 1162, is made.
  net().trouble("1705", TestNet::Trouble::Refused);
  press("goumai");
  EXPECT_EQ(net().count("1162"), 0);
  net().trouble("1705", TestNet::Trouble::None);
  step(3);

  press("gift 2");
  pay();
  step(0.5f);
  EXPECT_EQ(posted("buyFinishNotify"), 1);
  EXPECT_FALSE(shows("购买成功"));
  EXPECT_EQ(text("former price"), "98") << "the chosen one";
  EXPECT_EQ(onServer("club.diamond").asInt(), before);
}

TEST_F(RechargeOffers, APaidPackageIsConfirmedAndSoldOut) {
  choose(1028);
  const int gems = user().teamInfo.getGem();
  ConfigInfo::getInstance()->setOfficialStatus(1);
  // With both values at 1 the player counts as a guest. The second is set back to 0 below, so that
  // the next purchase goes without the extra question.
  ConfigInfo::getInstance()->setTouristStatus(1);
  press("gift 3");
  press("goumai");
  EXPECT_EQ(net().count("1705"), 0) << "a guest has to confirm the purchase first";
  notifications::post("buyFinishNotify");  // as if an earlier payment had ended: the list is loaded again
  step(0.5f);
  press("setting_recharge_1t");
  // Gift 3 was chosen before the list was loaded again, and the order must still be for that
  // package.
  EXPECT_EQ(sent("1162", "rechargeId"), "6103");
  EXPECT_NE(phone().last("ucPay").find(" 68.00 "), std::string::npos);
  step(2);
  EXPECT_TRUE(shows("购买成功"));
  EXPECT_EQ(user().teamInfo.getGem(), gems + 5);
  ConfigInfo::getInstance()->setTouristStatus(0);
  step(3);
  press("gift 4");  // sold packages are at the end of the list
  press("goumai");
  EXPECT_TRUE(shows("已经买过了"));
  EXPECT_EQ(net().count("1162"), 1);
  step(31);  // until the next poll
  expectSameAfterNewLogin(*this);
  EXPECT_EQ(user().teamInfo.getGem(), gems + 5);
}

TEST_F(RechargeOffers, APurchaseIsConfirmedWhenThePackageHasLeftTheList) {
  // Both have the same pid and price and differ only in rechargeId. Package 6101 counts as bought
  // once its own id is gone, so the first reload confirms nothing and the second, with 6102 alone,
  // does.
  const std::string twins[] = {R"({"rechargeId":6101,"pid":"p","money":6,"propList":[{"type":3,"id":717,"num":1}]})",
                               R"({"rechargeId":6102,"pid":"p","money":6})"};
  answerWith(1704, formatted(R"({"chainRechargeRespList":[%s,%s]})", twins[0], twins[1]));
  choose(1028);
  pay();
  step(0.5f);
  EXPECT_FALSE(shows("购买成功")) << "the other one is another package";
  answerWith(1704, formatted(R"({"chainRechargeRespList":[%s]})", twins[1]));
  notifications::post("buyFinishNotify");
  step(0.5f);
  EXPECT_TRUE(shows("购买成功"));
}

TEST_F(RechargeOffers, APurchaseIsFollowedUntilTheServerConfirmsThePayment) {
  choose(1028);
  pay();
  step(5);
  // Leaving and returning must not make the panel forget the open purchase: the next press asks a
  // question instead of ordering again.
  press("activityicon 1027");
  press("activityicon 1028");
  press("goumai");
  EXPECT_EQ(net().count("1162"), 1) << "again only after a question";
  EXPECT_TRUE(has("cancel"));
  // The package becomes sold on the server while the question is still open, so its ok must not
  // lead to a second order.
  onServer("club.rechargeOffers.chain[1] = true");
  EXPECT_TRUE(waitFor("购买成功", 15));
  press("ok");
  EXPECT_EQ(net().count("1162"), 1) << "the payment has arrived behind the question";
}

TEST_F(RechargeOffers, APurchaseIsConfirmedHoweverLateTheServerLearnsOfThePayment) {
  choose(1028);
  pay();
  step(75);
  onServer("ask('paid')");
  net().trouble("1704", TestNet::Trouble::Refused);
  // Long enough for a poll to fail. A refused list must neither end the watch nor pass for a list
  // without the package.
  step(31);
  net().trouble("1704", TestNet::Trouble::None);
  EXPECT_TRUE(waitFor("购买成功", 11));
}

TEST_F(RechargeOffers, TwoPackagesInARowGiveAllTheirGoods) {
  choose(1028);
  const int gems = user().teamInfo.getGem();
  for (const char* gift : {"gift 3", "gift 4"}) {
    press(gift);
    pay();
    step(0.5f);
  }
  // The server books both payments only after the second purchase has started, so the first must
  // not be dropped for it. Gift 3 gives 5 gems, which leaves 10 of the 15 for gift 4.
  onServer("for _, id in ipairs{6103, 6104} do ask(1162, {rechargeId = id}) ask('paid') end");
  step(31);
  back();
  step(2);
  EXPECT_EQ(user().teamInfo.getGem(), gems + 15);
}

TEST_F(RechargeOffers, APaymentThatEndsAfterMidnightIsComparedWithTheNewList) {
  const char* chain = R"({"chainRechargeRespList":[{"rechargeId":%d,"pid":"a","money":6},{"rechargeId":%d}]})";
  // Package 6101 is bought. If 6102 now leads the list, 6101 has been sold; if 6101 is still
  // there, it has not. A list with none of the old ids belongs to a new day, so the missing 6101
  // proves nothing.
  const struct {
    int first, second;
    bool bought;
  } nextDay[] = {{6102, 6103, true}, {6101, 6102, false}, {6201, 6202, false}};
  for (const auto& [first, second, bought] : nextDay) {
    answerWith(1704, formatted(chain, 6101, 6102));
    open("ChainRechargeLayer", 61);
    phone().answer("ucPay", {});
    press("goumai");
    // One day in seconds, added between the order and the phone's result.
    SchedulerUtil::getInstance()->serverTime += 86400;
    answerWith(1704, formatted(chain, first, second));
    phone().say("ucPayResultResp", "0");
    step(0.5f);
    EXPECT_EQ(shows("购买成功"), bought) << first;
    step(3);
  }
}

TEST_F(RechargeOffers, TheBarOfTheFirstRechargeShowsTheSumOfAllRecharges) {
  // Each of the four tiers fills a quarter. At 100 the bar has passed 6 and 98 and is 2 of 230 on
  // the way to 328: 50 + 25 * 2 / 230 = 50.217. What is missing refers to the second tier, so 6
  // leaves 92.
  const struct {
    int money;
    float percent;
    const char *recharged, *missing;
  } cases[] = {{0, 0, "0元", "98"},
               {6, 25, "6元", "92"},
               {100, 50.217f, "100元", ""},
               {647, 99.92f, "647元", ""},
               {648, 100, "", ""}};
  for (const auto& [money, percent, recharged, missing] : cases) {
    answerWith(1797, formatted(R"({"rechargeMoney":%d,"rechargeList":[{"needMoney":6},{"needMoney":98,"valueNum":5},
                               {"needMoney":328},{"needMoney":648}]})",
                               money));
    open("ActivityNewShouChongLayer", 2);
    EXPECT_NEAR(node<ProgressBar>("reached tiers")->percent(), percent, 0.01f) << money;
    EXPECT_EQ(shows("累计充值："), money < 648);
    // At 648 the line with the sum is gone, so there is no text to compare.
    if (*recharged) EXPECT_EQ(text("recharged"), recharged);
    press("tier 2");
    EXPECT_EQ(text("value"), "5");
    EXPECT_EQ(has("missing") ? text("missing") : "", missing);
  }
}

TEST_F(RechargeOffers, AClubGetsThePackagesOfItsFirstRechargesOnlyOnce) {
  playAs(Account::Newcomer);
  // Orders and pays on the server and returns the new balance. The first call ends at 480, the
  // second adds 120 but not the 60 again, even after weekly.deeds has run in between.
  const char* const pay = "table.insert(club.orders, 2) answer.paid({}, club) return club.diamond";
  EXPECT_EQ(onServer(pay).asInt(), 300 + 120 + 60);
  onServer("weekly.deeds(club)");
  EXPECT_EQ(onServer(pay).asInt(), 300 + 120 + 60 + 120);
}

TEST_F(RechargeOffers, TheRewardForASingleRechargeIsClaimedOnce) {
  open("ActivitySingleRechargeLayer", 54);
  EXPECT_EQ(TipUtil::getInstance()->getSingleRechargeStatus(), 1);
  const long long before = diamonds();
  press("claim 5401");
  EXPECT_EQ(diamonds(), before + 30);
  EXPECT_TRUE(shows("领取成功"));
  press("claim 5402");
  press("claim 5403");
  EXPECT_EQ(TipUtil::getInstance()->getSingleRechargeStatus(), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(RechargeOffers, TheRankingShowsTheClubsRankAndWhatItLacks) {
  // The limits are 8888 and 28888 diamonds: one less brings the warning, the exact sum does not.
  // Rank 200 is still shown as a number, while 201 becomes "outside 200" and 0 "not ranked".
  const struct {
    const char* door;
    int rank, diamonds;
    const char *place, *gap;
    bool warned;
  } cases[] = {{"ActivityChongxiaoLayer19", 0, 8887, "未上榜", "距上榜", true},
               {"ActivityChongxiaoLayer19", 200, 8888, "200", "距上一名", false},
               {"ActivityChongxiaoLayer20", 201, 28887, "200名以外", "距上榜", true},
               {"ActivityChongxiaoLayer20", 1, 28888, "1", "距上一名", false}};
  for (const auto& [door, rank, diamonds, place, gap, warned] : cases) {
    // 90061 seconds are a day, an hour, a minute and a second. The list starts at rank 4, so the
    // places above it have to be shown as vacant.
    answerWith(1342, formatted(R"({"remainingType":1,"remainingTime":90061,"myRank":%d,"consDiamond":%d,"rankList":[
                               {"rank":4,"uid":"%s","teamName":"a"},{"rank":5,"uid":"9-9"}]})",
                               rank, diamonds, user().getUid()));
    open(door, 19);
    EXPECT_EQ(text("own rank"), place);
    EXPECT_TRUE(shows(gap));
    EXPECT_EQ(shows("未达标"), warned) << diamonds;
    EXPECT_TRUE(shows("虚位以待"));
    EXPECT_TRUE(shows("1天1时1分"));
  }
  answerWith(1342, R"({"remainingType":1,"remainingTime":2})");
  open("ActivityChongxiaoLayer19", 19);
  const auto requestsBefore = net().count("1342");
  // Set while the two seconds still run: their end causes one request, and its answer of 0 must
  // not start another.
  answerWith(1342, R"({"remainingType":1,"remainingTime":0})");
  step(6);
  EXPECT_EQ(net().count("1342"), requestsBefore + 1) << "a response without time left leads to no request";
}

TEST_F(RechargeOffers, ARewardForSpendingIsClaimedOnceAndItsResponseUpdatesTheList) {
  open("DirectCostLayer", 49);
  EXPECT_EQ(TipUtil::getInstance()->getDirectCostStatus(), 1);
  const long long before = diamonds();
  pressIn("dcAwardItem 1", "btn");
  EXPECT_EQ(diamonds(), before + 50);
  // Answers the reload after the claim. It holds only award 1, so item 2 has to disappear, and the
  // odd numbers and the time of 0 must do no harm.
  answerWith(1613, R"({"remainingTime":0,"awardList":[{"id":1,"propId":709,"needNum":0,"newNum":-5}]})");
  step(1);
  press("ok");
  step(3);
  EXPECT_FALSE(has("dcAwardItem 2"));
  EXPECT_EQ(net().count("1613"), 2) << "a response without time left leads to no request";
  EXPECT_EQ(TipUtil::getInstance()->getDirectCostStatus(), 0);
  expectSameAfterNewLogin(*this);
}

TEST_F(RechargeOffers, TheGatheringPaysOnceInEachTimeWindow) {
  open("OnTimeGatherLayer", 62);
  EXPECT_EQ(text("start"), "10:00");
  const long long before = diamonds();
  press("lingqu");
  EXPECT_EQ(diamonds(), before + 20);
  EXPECT_FALSE(node<ControlButton>("lingqu")->isEnabled());
  EXPECT_EQ(TipUtil::getInstance()->getOnTimeGatherStatus(), 0);
  answerWith(1706, R"({"status":0,"remainTime":2})");
  open("OnTimeGatherLayer", 62);
  // The window is not open yet, so the press brings only a message, and 1707 stays at the one
  // claim made before.
  press("lingqu");
  EXPECT_TRUE(shows("还没到领取时间"));
  EXPECT_EQ(net().count("1707"), 1);
  answerWith(1706, R"({"status":0})");
  step(5);
  EXPECT_EQ(net().count("1706"), 4) << "once when the countdown ended";
  EXPECT_TRUE(shows("活动已结束"));
  expectSameAfterNewLogin(*this);
}

TEST_F(RechargeOffers, PointsBuyOnlyAsMuchAsTheyPayFor) {
  choose(1029);
  EXPECT_TRUE(shows("我的积分：460"));
  press("exchange 2");
  // Five taps ask for more than 460 points can pay. At 100 points apiece the number stops at 4,
  // below the stock limit of 5, and 60 points remain.
  for (int i = 0; i < 5; ++i) tap("btn_add");
  press("btn_duihuan");
  EXPECT_EQ(sent("2023", "goodsNum"), "4");
  EXPECT_TRUE(shows("我的积分：60"));
  EXPECT_TRUE(shows("(4/5)"));
  answerWith(2023, R"({"propList":[]})");
  press("exchange 1");
  press("btn_duihuan");
  EXPECT_TRUE(shows("(4/5)")) << "a response without numbers changes nothing";
  step(3);
  // The 60 points left do not pay for this one, so the message must come instead of the purchase.
  press("exchange 3");
  EXPECT_TRUE(shows("积分不足"));
}

}  // namespace
