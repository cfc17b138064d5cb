// Sign-in, daily tasks, the merchant and the manager's sheet.
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Goods/GoodsSources.h"
#include "Scenes/Home/Daily/DailyTaskLayer.h"
#include "Scenes/Home/Daily/SignInPop.h"
#include "Scenes/Home/Growth/GuidePop.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Home/Manager/PlayerInfoPop.h"
#include "Scenes/Shops/TimeMerchant/TimeMerchantPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// Adds nothing to HomeTest; it gives the tests their suite name and serves as the base of Merchant
// below. A test prepares scripted answers, server state or the clock, opens a screen, acts on it
// by node name, and then compares the requests, the shown texts and the client's own data. A
// scripted answer has to be in place before the step that sends its request.
class Daily : public HomeTest {
 protected:
};

TEST_F(Daily, TodaysSignInIsFreeOnceAndMissedDaysCostDiamonds) {
  show(make<SignInPop>());
  step(1);
  tap("day 3");
  step(1);
  EXPECT_EQ(net().count("1045"), 1);
  EXPECT_EQ(TipUtil::getInstance()->getSign(), 1);
  tap(node("day 3"));
  step(1);
  EXPECT_EQ(net().count("1045"), 1);
  tap("day 4");  // a missed day
  step(1);
  // Read before the confirmation, so that the comparison covers the whole late sign-in. The
  // scripted answer has an empty list, so the client must not work out a new total by itself.
  const long long diamonds = user().teamInfo.getDiamond();
  answerWith("1501", R"({"list":[]})");
  tap("ok");
  step(1);
  EXPECT_EQ(net().count("1501"), 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds) << "the response has no diamonds";
  tap(node("day 5"));
  EXPECT_FALSE(has("ok")) << "this day has not come yet";
}

TEST_F(Daily, AMissedDayCanBeSignedAfterARechargeWhileTheCalendarIsOpen) {
  playAs(Account::Manager, "club.signIn.last, club.signIn.late = today(), 1");
  SchedulerUtil::getInstance()->start();
  openHome();
  openScreen("SignInPop");
  step(1);
  press("day 3");
  press("go");
  // The payment arrives three seconds after the purchase, when the player is already back at the
  // calendar, and step(6) outlasts it. The same day must then offer "ok" in place of "go" although
  // the calendar was not opened anew.
  phone().setPaymentDelay(3);
  press("buy pack 2");
  press("back");
  step(6);
  press("day 3");
  EXPECT_FALSE(has("go"));
  press("ok");
  EXPECT_EQ(net().count("1501"), 1);
}

TEST_F(Daily, ASignInOnAVipDayGivesVipsTwiceAsMuch) {
  for (const auto& [vip, diamonds] : {std::pair{0, 20}, {1, 40}}) {
    // The empty last day leaves today's sign-in open. Both passes start from the same six days, so
    // the VIP level alone explains 20 against 40.
    onServer(formatted("club.vip, club.signIn.days, club.signIn.last = %d, 6, ''", vip));
    EXPECT_EQ(onServer("ask(1045).list[1].n"), diamonds);
  }
}

// The account starts with two sign-ins, so the third one, made here, is what fills the box. The
// status goes to 1 with it and back to 0 with the claim.
TEST_F(Daily, ThreeSignInsOpenTheFirstBox) {
  show(make<SignInPop>());
  step(1);
  tap("box 1");
  step(0.5f);
  tap("ok");
  EXPECT_EQ(net().count("1502"), 0) << "two days are not enough";
  tap("day 3");
  step(3);
  EXPECT_EQ(TipUtil::getInstance()->getSignStatus(), 1);
  tap("box 1");
  step(0.5f);
  tap("take");
  step(3);
  EXPECT_EQ(net().last("1502")["id"].asString(), "1");
  EXPECT_EQ(TipUtil::getInstance()->getSignStatus(), 0);
  tap("box 1");
  step(0.5f);
  EXPECT_FALSE(has("take"));
}

TEST_F(Daily, TasksAndStaminaAreRenewedTheNextEvening) {
  for (const Account account : {Account::Newcomer, Account::Manager, Account::Veteran}) {
    setTime("2026-03-04 19:00:00");
    // Stamina and attempts are lowered to 3 and 0 first, because a club that still had plenty of
    // both would pass the checks of the next evening without any renewal.
    playAs(account, "club.tili, club.tower.attempts = 3, 0; did('career', 5)");
    EXPECT_EQ(onServer("ask(1128).fixedTaskList[1].taskStatus"), 1);
    setTime("2026-03-05 19:00:00");
    EXPECT_EQ(onServer("ask(1128).fixedTaskList[1].count"), 0);
    EXPECT_EQ(onServer("club.tower.attempts"), 3);
    EXPECT_GE(onServer("club.tili").asInt(), 120);
  }
}

TEST_F(Daily, APlayerWonBySigningInJoinsTheClubAtOnce) {
  constexpr long long kCard = 77000000001;  // longer than 32 bits
  answerWith("1044", R"({"type":0,"day":0,"month":3,"newDay":1,"siginList":[{"id":1,"day":1,"propType":1,
                     "propId":10030210,"propNum":1}],"awardList":[]})");
  // The card's id is sent as a string and exceeds 4294967295, so a client that cut it to 32 bits
  // would store the card under another key. The answer has no name either; the name checked below
  // has to come from elsewhere.
  answerWith("1045", R"({"list":[{"t":0,"p":0},{"i":"77000000001","p":10030210,"n":1,"t":1,"l":1}]})");
  show(make<SignInPop>());
  step(1);
  tap("day 1");
  step(1);
  const PlayerInstanceVo* card = user().playerDic.at(kCard);
  ASSERT_TRUE(card);
  EXPECT_EQ(card->getPlayerId(), 10030210);
  EXPECT_EQ(card->getLevel(), 1);
  EXPECT_FALSE(card->getName().empty());
}

TEST_F(Daily, TheCalendarIsDrawnBeforeItsResponseArrives) {
  net().hold();
  auto* pop = show(make<SignInPop>());
  step(1);
  // Counted while the network holds the response back; after release() the number would prove
  // nothing about the waiting calendar.
  const int waiting = draw().quads;
  net().release();
  step(1);
  EXPECT_GT(waiting, 31);
  EXPECT_TRUE(has("day 30"));
  pop->close();
}

TEST_F(Daily, FinishedTasksReceivedByAnExchangeAddTheirPointsAtOnce) {
  onServer("did('career', 8)");
  show(make<DailyTaskLayer>());
  step(1);
  // The first text on the screen is the line with the points. Its former value is kept because the
  // comparison with the server's score alone would also pass if the exchange had not changed it.
  const std::string before = texts().front();
  scrollTo("refresh", "tasks");
  press("refresh");
  EXPECT_TRUE(has("refresh"));
  EXPECT_NE(texts().front(), before);
  EXPECT_EQ(texts().front(), texts::home("dian", onServer("ask(1128).score").asInt()));
}

TEST_F(Daily, TheGiftOfAFullChestIsClaimedOnce) {
  // Starts the count at 1, so that the claim can be seen to bring it to 0.
  TipUtil::getInstance()->setDailyTaskGiftCount(1);
  show(make<DailyTaskLayer>());
  step(1);
  tap("chest2");
  step(0.5f);
  tap("take");
  step(3);
  EXPECT_EQ(net().last("1129")["packageId"].asString(), "2");
  EXPECT_EQ(TipUtil::getInstance()->getDailyTaskGiftCount(), 0);
  tap("chest2");
  step(0.5f);
  EXPECT_FALSE(has("take"));
}

TEST_F(Daily, TheFirstExchangeOfRandomTasksIsFree) {
  show(make<DailyTaskLayer>());
  step(1);
  scrollTo("refresh", "tasks");
  EXPECT_EQ(text("price"), "0");
  tap("refresh");
  step(1);
  EXPECT_EQ(text("price"), "20");
  EXPECT_EQ(net().count("1128"), 1) << "the list is not loaded again";
  EXPECT_EQ(onServer("ask(1128).score"), 45) << "a finished task that is exchanged keeps its points";
  // Set after the first exchange, which has to succeed. The refusal brings its own message, and
  // the player must get to read that text.
  net().answer("1130", R"({"code":302,"msg":"钻石不足","data":{}})");
  tap("refresh");
  step(1);
  EXPECT_TRUE(shows("钻石不足"));
}

TEST_F(Daily, AnExchangeThatCouldNotBeSentCanBeRepeatedAtOnce) {
  show(make<DailyTaskLayer>());
  step(1);
  scrollTo("refresh", "tasks");
  // The trouble affects the first attempt alone. count() includes an attempt that could not be
  // sent, so 2 means that the second press was not swallowed by a request still taken to be under
  // way.
  net().troubleOnce("1130", TestNet::Trouble::NoConnection);
  press("refresh");
  press("refresh");
  EXPECT_EQ(net().count("1130"), 2);
}

TEST_F(Daily, TasksOpenTheScreensWhereTheyAreDone) {
  const struct {
    int jump;
    const char* posted;
  } cases[] = {{1, "bottommenu"}, {6, "bottommenu"}, {7, "EveryDayLayer"}, {9, "EveryDayLayer"}};
  for (const auto& c : cases) {
    answerWith("1128", formatted(R"({"fixedTaskList":[{"taskDesc":"a","jump":%d}]})", c.jump));
    // Clears what the previous pass posted. Two cases share "bottommenu" and two share
    // "EveryDayLayer", so without this the second of each pair would count 2.
    forget();
    show(make<DailyTaskLayer>());
    step(1);
    tap("go");
    EXPECT_EQ(posted(c.posted), 1) << c.jump;
  }
}

TEST_F(Daily, AReachedGoalOfTheGrowthGuideIsRewardedOnce) {
  show(make<GuidePop>());
  step(1);
  EXPECT_EQ(TipUtil::getInstance()->getMidGuideStatus(), 2) << "a reward waits";
  tap("take 1");
  step(3);
  EXPECT_EQ(net().last("1464")["id"].asString(), "1");
  tap("ok");  // closes the message about the reward
  EXPECT_FALSE(has("take 1"));
  tap("take 2");
  step(3);
  // Both rewards are taken by now, so the status must no longer be the 2 that stands for a waiting
  // reward.
  EXPECT_EQ(TipUtil::getInstance()->getMidGuideStatus(), 1);
}

TEST_F(Daily, TheGrowthGuideStaysOpenIfTheResponseToAClaimHasNoStatus) {
  // The starting value has to differ from 0: the answer below has no status, and a missing field
  // that was read as 0 would overwrite it.
  user().setMidGuideStatus(2);
  show(make<GuidePop>());
  step(1);
  answerWith("1464", R"({"taskList":[]})");
  tap("take 1");
  step(1);
  EXPECT_EQ(user().getMidGuideStatus(), 2);
}

TEST_F(Daily, TheGrowthGuideIsStillOpenAfterAVisitToAnotherScreen) {
  // Changes the server's answer to 1001, so the status reaches the client with that response
  // instead of being set by hand.
  playAs(Account::Manager, "extend(1001, function(data) data.midGuideStatus = 2 end)");
  stage::run(GmHomeScene::scene());
  step(2);
  while (has("close")) tap("close");  // closes the notices
  tap("help");
  step(1);
  ASSERT_TRUE(has("take 1"));
  goodsSources::jump("3-1", {});  // opens the store
  step(1);
  EXPECT_FALSE(has("take 1"));
  tap("back");
  step(1);
  EXPECT_TRUE(has("take 1"));
}

// Shares the opening of the merchant's pop-up. Answers that the first load needs must be set
// before open(). A second call within one test builds a new pop-up, which some tests use to see
// what outlives the old one.
class Merchant : public Daily {
 protected:
  void open() {
    show(make<TimeMerchantPop>());
    step(1);
  }
};

TEST_F(Merchant, OnlyOnePackageIsOpenedOnEachPage) {
  open();
  // The first group has two hours left. These are the 7200 seconds that later tests add to the
  // server time to end its offer.
  EXPECT_TRUE(shows("02:00:00"));
  EXPECT_TRUE(shows("460")) << "the first one is open";
  tap("gift 3");
  EXPECT_TRUE(shows("2920"));
  EXPECT_FALSE(shows("460"));
  tap("btn2");
  step(0.5f);
  EXPECT_TRUE(shows("14:00:00")) << "the other group ends later";
  tap("gift 4");  // it was open, so the tap closes it
  EXPECT_TRUE(canTap("btn")) << "the package can be bought while its goods are hidden";
  tap("btn1");
  step(0.5f);
  EXPECT_TRUE(shows("2920")) << "as it was left";
}

TEST_F(Merchant, AGuestIsAskedToBindHisAccountBeforeAPurchase) {
  // The two flags together make the player a guest for the purchase. The tap on "btn" then leads
  // to a question, and 2252 goes out after the answer "setting_recharge_1t".
  ConfigInfo::getInstance()->setOfficialStatus(1);
  ConfigInfo::getInstance()->setTouristStatus(1);
  open();
  tap("btn");
  step(0.5f);
  EXPECT_EQ(net().count("2252"), 0);
  press("setting_recharge_1t");
  EXPECT_EQ(net().count("2252"), 1);
}

TEST_F(Merchant, AGuestPaysForThePackageThatHeConfirmed) {
  ConfigInfo::getInstance()->setOfficialStatus(1);
  ConfigInfo::getInstance()->setTouristStatus(1);
  open();
  // Chosen before the list changes. From the tap on "btn" the purchase has to keep package 2 and
  // its price of 30.00, and must not look up the open package when the guest confirms.
  tap("gift 2");
  press("btn");
  SchedulerUtil::getInstance()->serverTime += 7200;  // other packages are on sale now, and the first of them is open
  step(2);
  press("setting_recharge_1t");
  EXPECT_EQ(net().last("2252")["id"].asString(), "2");
  EXPECT_TRUE(phone().last("ucPay").find("30.00") != std::string::npos) << phone().last("ucPay");
}

TEST_F(Merchant, APaidPackageIsMarkedAsBought) {
  // With this answer the phone reports no result by itself, so the test decides when and how the
  // payment ends: "-1" is a cancelled payment, "0" a completed one.
  phone().answer("ucPay", {});
  open();
  tap("gift 2");
  tap("btn");
  step(1);
  EXPECT_EQ(net().last("2252")["type"].asString(), "2");
  EXPECT_TRUE(phone().last("ucPay").find("30.00") != std::string::npos) << phone().last("ucPay");
  const std::string bought = texts::activity("de_goumai_succ");
  const int potential = user().teamInfo.getQianliProp();
  phone().say("ucPayResultResp", "-1");
  step(0.5f);
  EXPECT_FALSE(shows(bought)) << "the payment was cancelled";
  // Set before the payment is reported, since the list loaded after it has to show package 2 with
  // status 2.
  answerWith("1627", R"({"pushPackageList":[{"remainingTime":60,"awardList":[{"id":2,"money":30,"status":2},
                     {"id":1,"money":6,"status":1}]}]})");
  phone().say("ucPayResultResp", "0");
  step(0.5f);
  EXPECT_TRUE(shows(bought));
  EXPECT_EQ(user().teamInfo.getQianliProp(), potential + 50);
  EXPECT_TRUE(shows("1400")) << "the package stays open";
  EXPECT_FALSE(canTap("btn"));
}

TEST_F(Merchant, APaidPackageIsMarkedAsBoughtEvenIfAnotherOneIsOpen) {
  phone().answer("ucPay", {});
  open();
  press("gift 2");
  press("btn");
  // Opens another package while the payment for gift 2 is pending. The button follows the open
  // package, so it must stay active for gift 3 and be off once gift 2 is opened again.
  press("gift 3");
  onServer("ask('paid')");
  phone().say("ucPayResultResp", "0");
  step(0.5f);
  EXPECT_TRUE(canTap("btn"));
  press("gift 2");
  EXPECT_FALSE(canTap("btn"));
}

TEST_F(Merchant, BuyingTheSamePackageAgainNeedsAConfirmation) {
  phone().answer("ucPay", {});
  open();
  press("btn");
  // Even a cancelled payment leaves a trace that outlives the pop-up: the next one asks first, and
  // 1162 goes out again after "ok".
  phone().say("ucPayResultResp", "-1");
  open();
  press("btn");
  EXPECT_EQ(net().count("1162"), 1);
  press("ok");
  EXPECT_EQ(net().count("1162"), 2);
}

TEST_F(Merchant, APurchaseIsConfirmedHoweverLateTheServerLearnsOfThePayment) {
  phone().answer("ucPay", {});
  openHome();
  openScreen("TimeMerchantPop");
  step(1);
  press("btn");
  // The phone reports success, but the server learns of the payment from ask('paid') twenty
  // seconds later. The tap on "btn" in between must not lead to a second payment.
  phone().say("ucPayResultResp", "0");
  step(20);
  press("btn");
  onServer("ask('paid')");
  EXPECT_TRUE(waitFor(texts::activity("de_goumai_succ"), 31));
  press("ok");
  EXPECT_EQ(net().count("1162"), 1) << "the payment has arrived, so no second one is started";
  EXPECT_FALSE(canTap("btn"));
}

TEST_F(Merchant, TheMerchantLeavesWhenNothingIsOnSale) {
  phone().answer("ucPay", {});
  for (const bool pays : {false, true}) {
    // Takes back the empty list that the previous pass left as the answer to 1627; with it the
    // pop-up would have nothing to sell from the start.
    net().answer("1627", "");
    open();
    if (pays) press("btn");
    answerWith("1627", R"({"pushPackageList":[]})");
    SchedulerUtil::getInstance()->serverTime += 7200;
    step(2);
    EXPECT_FALSE(has("TimeMerchantPop"));
    EXPECT_EQ(shows(texts::activity("tmEnd")), !pays)
        << "a player who has just paid sees no message that the offer has ended";
  }
}

TEST_F(Merchant, APaidPackageArrivesEvenIfItsOfferHasEnded) {
  phone().answer("ucPay", {});
  openHome();
  openScreen("TimeMerchantPop");
  step(1);
  press("btn");
  answerWith("1627", R"({"pushPackageList":[]})");
  SchedulerUtil::getInstance()->serverTime += 7200;
  step(2);
  EXPECT_FALSE(has("TimeMerchantPop"));
  onServer("ask('paid') club.score = 12345");  // the server has booked the package
  phone().say("ucPayResultResp", "0");
  // The pop-up has gone, so the new score has to arrive without it. Here the player visits another
  // screen and returns home.
  openScreen("ClothLayer");
  step(1);
  back();
  step(2);
  EXPECT_EQ(user().teamInfo.getScore(), 12345);
}

TEST_F(Daily, FreeStaminaCountsEvenIfTheResponseHasNoNewTotal) {
  answerWith("1077", R"({"list":[{"id":1,"status":1,"tili":60}]})");
  answerWith("1078", R"({"propList":[{"type":3,"id":709,"num":60}]})");
  // The response names the 60 points but no total, so the expected value is built from the amount
  // before the claim.
  const int before = user().teamInfo.getTili();
  show(make<Layer>())->add(makeScreen("ActivityLingtiliLayer"));
  step(0.3f);
  press("stamina 1");
  EXPECT_EQ(user().teamInfo.getTili(), before + 60);
}

TEST_F(Daily, StaminaIsRegainedWhileTheManagersSheetIsOpen) {
  user().teamInfo.setTili(96);
  show(make<PlayerInfoPop>());
  step(1);
  const auto tick = [&](int seconds) { notifications::post("recoverytilitimer", seconds); };
  // 719 is 360 + 359, and 359 seconds are the 00:05:59 shown. 720 is a multiple of 360: there the
  // stamina rises from 96 to 97, and 00:12:00 stands for all 720 seconds.
  tick(719);
  EXPECT_TRUE(shows("00:05:59"));
  EXPECT_TRUE(shows("96"));
  tick(720);
  EXPECT_TRUE(shows("00:12:00"));
  EXPECT_TRUE(shows("97"));
}

TEST_F(Daily, TheManagersSheetShowsTheSameStaminaAsTheServer) {
  playAs(Account::Manager, "club.tili = 50");
  SchedulerUtil::getInstance()->start();
  openHome();
  openScreen("PlayerInfoPop");
  step(95);
  // Turns seconds into whole minutes, which the next line splits into hours and minutes: 25140
  // gives 419 and "06:59:". The seconds are left out of the comparison.
  const int left = onServer("ask(1037).tiliTime").asInt() / 60;
  EXPECT_TRUE(shows(formatted("%02d:%02d:", left / 60, left % 60)));
  // Changed on the server alone, so the open sheet has to pick it up within the 31 seconds that
  // follow.
  onServer("club.tili = 417");
  step(31);
  EXPECT_TRUE(shows("417"));
}

TEST_F(Daily, TheManagersSheetShowsTheClubsCollections) {
  // Two props are requested but one is answered, so the label of the absent 1101 must show 0.
  answerWith("1186", R"({"list":[{"id":1142,"num":27}]})");
  show(make<PlayerInfoPop>());
  step(1);
  EXPECT_EQ(net().last("1186")["propId"].asString(), "1101-1142");
  EXPECT_EQ(text("lab1_3"), "0");
  EXPECT_EQ(text("lab1_4"), "27");
  EXPECT_EQ(text("lab2"), onServer("ask(2242).pre").asString() + "%");
}

TEST_F(Daily, SeveralExperienceCardsCanBeUsedAtOnce) {
  user().setExpCardNum(0);
  show(make<PlayerInfoPop>());
  step(1);
  tap("addCard");
  EXPECT_FALSE(has("number"));
  onServer("club.bag[1147] = 120");
  user().setExpCardNum(120);
  user().setExpCardTime("");
  tap("addCard");
  step(0.5f);
  // The slider ends at 99 although 120 cards are held, which leaves 120 - 99 = 21.
  drag("number", {400, 0});
  tap("ok");
  step(1);
  EXPECT_EQ(net().last("2239")["day"].asString(), "99");
  EXPECT_EQ(user().getExpCardNum(), 21);
}

// The sheet stays open beneath the screens that it opens.
TEST_F(Daily, TheManagersSheetStaysOpenBeneathTheScreensThatItOpens) {
  openHome();
  user().teamInfo.setStadiumLevel(1);
  tap("touch");
  step(1);
  tap("badges");
  step(1);
  // This text belongs to the sheet. Its absence shows that the badges cover it, and its return
  // after "back" that the sheet was kept.
  EXPECT_FALSE(shows("俱乐部财富"));
  tap("back");
  step(1);
  EXPECT_TRUE(shows("俱乐部财富"));
  EXPECT_EQ(net().count("2248"), 1) << "the sheet is not loaded again";
}

}  // namespace
