/*
 * Buys packs in the recharge page and follows each payment from the order (1162) over the phone's
 * payment call (ucPay) to the server, and back to the client through the repeated request for news
 * (1037). SetUp opens the page and notes the balance, against which the tests measure. By default
 * the sample phone pays after a delay; a test that answers ucPay with nothing tells the result
 * itself, where "0" stands for success and "-1" for a cancelled payment, and reports the money
 * with ask('paid').
 */
#include <functional>

#include "Base/ClubSettingKey.h"
#include "Base/ConfigInfo.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/base/settings.h"
#include "engine/scene/application.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class Recharge : public HomeTest {
 protected:
  void SetUp() override { open(); }
  // Has to run again after another login, since diamonds_ must be the balance of the account that
  // is now playing.
  void open() {
    SchedulerUtil::getInstance()->start();
    openHome();
    press("vip");
    press("cz");
    diamonds_ = user().teamInfo.getDiamond();
  }
  // Compares the server's balance with the one the client had when the page opened, so it is right
  // even before the client has heard of the payment.
  int gainedOnServer() { return onServer("club.diamond").asInt() - diamonds_; }
  int diamonds_ = 0;
};

TEST_F(Recharge, DiamondsArriveSoonAndAnOrderPaysOnce) {
  press("buy pack 3");
  EXPECT_EQ(net().last("1162")["rechargeId"].asString(), "3");
  EXPECT_NE(phone().last("ucPay").find(" 30.00 "), std::string::npos);
  step(0.3f);
  EXPECT_TRUE(shows("未扣真钱：钻石 +330"));
  step(2.5f);
  EXPECT_GE(net().count("1054"), 2) << "the packs are read again";
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_ + 330);
  EXPECT_EQ(text("diamonds"), "钻石：" + std::to_string(diamonds_ + 330));
  // Reports the same order a second time; the gain must remain 330.
  onServer("ask('paid')");
  EXPECT_EQ(gainedOnServer(), 330);
}

TEST_F(Recharge, APaymentArrivesWithinThreeSecondsAfterTheServerHasHeardOfIt) {
  constexpr float kSoon = 3;
  // The first payment takes much longer than the second, so they arrive in reverse order: 330 for
  // pack 3 first, then 780 for pack 4.
  phone().setPaymentDelay(10);
  press("buy pack 4");
  phone().setPaymentDelay(0.5f);
  press("buy pack 3");
  step(kSoon);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_ + 330);
  step(9.5f);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_ + 330 + 780) << "the first payment is followed after the second";
  EXPECT_TRUE(logged(formatted("the server has received a payment: the club now has %d diamonds towards the VIP level",
                               user().teamInfo.getVipDiamond())));
  EXPECT_EQ(phone().count("ucPay"), 2);
  // Longer than the client's faster requests for an unconfirmed payment need to be sparse, yet the
  // diamonds must still be there within three seconds of their arrival.
  phone().setPaymentDelay(40);
  press("buy pack 3");
  step(40 + kSoon);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_ + 330 + 780 + 330);
}

TEST_F(Recharge, TheNewsAreRequestedMoreOftenForOneMinuteAfterACancelledPayment) {
  phone().setPaymentDelay(SamplePayment::kNever);
  press("buy pack 3");
  net().forget();
  step(64);
  // At the usual pace of one in half a minute, about 2 requests would fit into the 64 seconds. At
  // one in three seconds there are about 21, which leaves room below 24.
  EXPECT_GT(net().count("1037"), 8);
  EXPECT_LE(net().count("1037"), 24) << "every three seconds at most";
  step(30);
  EXPECT_TRUE(logged("the server has not confirmed the payment for pack 3 in time"));
  net().forget();
  step(60);
  EXPECT_EQ(net().count("1037"), 2) << "every half minute, as before";
}

TEST_F(Recharge, LostResponsesNeverLeadToASecondPayment) {
  // The client never learns the number of its order, so it may not ask the phone for money.
  net().troubleOnce("1162", TestNet::Trouble::Lost);
  press("buy pack 3");
  step(5);
  EXPECT_EQ(phone().count("ucPay"), 0);
  EXPECT_TRUE(logged("was not started, since the server has not created an order"));
  // Each of these requests loses one response, and 70 seconds leave time to ask again. The payment
  // has to show up without a second call of ucPay.
  for (const char* lost : {"1037", "1054", "1001"}) net().troubleOnce(lost, TestNet::Trouble::Lost);
  press("buy pack 3");
  step(70);
  EXPECT_EQ(phone().count("ucPay"), 1);
  EXPECT_EQ(gainedOnServer(), 330);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_ + 330);
}

TEST_F(Recharge, ABoughtMonthCardCountsItsDaysSoon) {
  EXPECT_TRUE(shows("剩6次"));
  press("buy pack 1");
  step(3);
  // The card adds its 30 days to the 6 that are left.
  EXPECT_TRUE(shows("剩36次"));
}

TEST_F(Recharge, PacksAreSoldWhileTheMonthCardsTimeFailsToLoad) {
  net().trouble("1701", TestNet::Trouble::Lost);
  open();
  press("buy pack 3");
  EXPECT_EQ(net().count("1162"), 1);
}

TEST_F(Recharge, TheExchangeIsBlockedUntilThePageIsLoaded) {
  press("viptq");
  // The delay is long enough to see the page before its data is there: the button is dead at first
  // and works after one second.
  net().setSlow("1701", 60);
  press("cz");
  EXPECT_FALSE(canTap("btn_text_dh"));
  step(1);
  EXPECT_TRUE(canTap("btn_text_dh"));
}

TEST_F(Recharge, AMonthCardShowsItsNewDaysEvenIfTheyWereLoadedTooEarly) {
  // The phone stays silent by itself, so the test decides when it speaks.
  phone().answer("ucPay", {});
  press("buy pack 1");
  net().setSlow("1701", 30);
  // The first result makes the page load while the server knows of no payment yet. The payment
  // comes only afterwards, so the days in that first response are the old ones and have to be
  // loaded again.
  phone().say("ucPayResultResp", "0");
  step(0.1f);
  onServer("ask('paid')");
  phone().say("ucPayResultResp", "0");
  step(32);
  EXPECT_TRUE(shows("剩36次"));
}

TEST_F(Recharge, APaymentThatReachesTheServerLateIsShownWhenItArrives) {
  phone().answer("ucPay", {});
  press("buy pack 2");
  phone().say("ucPayResultResp", "0");
  // The phone reports success, but the server has not been paid. The client must not keep reading
  // the packs while it waits.
  step(31);
  EXPECT_EQ(net().count("1054"), 2);
  onServer("ask('paid')");
  step(62);
  const int requestsBefore = net().count("1054");
  EXPECT_LE(requestsBefore, 4) << "only after the news, and when the club was loaded again";

  press("viptq");
  const std::string before = text("vip numbers");
  // The order is created and paid directly on the server, so the client can learn of it only
  // through the news. It has to renew the VIP numbers on this page without loading the packs.
  onServer("ask(1162, {rechargeId = 9})");
  onServer("ask('paid')");
  step(31);
  EXPECT_NE(text("vip numbers"), before);
  EXPECT_EQ(net().count("1054"), requestsBefore);
}

TEST_F(Recharge, APaymentBringsThePointsThatEveryEventCounts) {
  // The same purchase counts in two units: some counters rise by 648, others by ten times as much,
  // 6480. The rank falls by 7, which means seven places better.
  const struct {
    const char* counted;
    int more;
  } cases[] = {{"ask(1054).legendPointNum", 648},
               {"ask(2087).costProp.num", 648},
               {"ask(2205, {jackpotType = 2}).legendProp", 648},
               {"ask(2254).propNum", 648},
               {"ask(1936, {type = 85}).userPoints.num", 6480},
               {"ask(2022).userScore", 6480},
               {"ask(1342, {activityId = 5219}).consDiamond", 6480},
               {"ask(1342, {activityId = 5219}).myRank", -7}};
  // The values are read before the purchase in the order of the cases, so that equal indices
  // belong together below.
  std::vector<int> before;
  for (const auto& [counted, more] : cases) before.push_back(onServer(counted).asInt());
  pressAndWait("buy pack 9", 1);
  for (size_t i = 0; i < std::size(cases); ++i)
    EXPECT_EQ(onServer(cases[i].counted).asInt() - before[i], cases[i].more) << cases[i].counted;
}

TEST_F(Recharge, ANobleCardCanBeBought) {
  playAs(Account::Newcomer, "club.step, club.legendStep = 100, 100");
  EXPECT_LT(user().teamInfo.getPrivilegeDay(), 1);
  const int before = onServer("club.diamond").asInt();
  onServer("ask(1162, {rechargeId = 10})");
  const std::string message = onServer("ask('paid').msg").asString();
  EXPECT_NE(message.find(formatted("钻石 +%d，", onServer("club.diamond").asInt() - before)), std::string::npos)
      << message << ", with those of the first recharge";
  // Logging in again loads the club as the server now has it; the empty preparation changes
  // nothing.
  playAs(Account::Newcomer, "");
  EXPECT_EQ(user().teamInfo.getPrivilegeDay(), 30);
  EXPECT_EQ(user().teamInfo.getPrivilege(), 2);
}

TEST_F(Recharge, TheWholeClubIsLoadedAgainOnceForEachPayment) {
  RechargeManager& payments = *RechargeManager::getInstance();
  // Drops what the manager has remembered from SetUp, because the cases below depend on the values
  // heard before them.
  payments.purgeSelf();
  // The cases build on each other. A rise from 100 to 160 counts as a payment once; the same 160
  // is no news later, even if the client's own number is back at 100, and a fall to 0 is no
  // payment.
  const struct {
    int login, news;
    bool isPaid;
  } polls[] = {{100, 100, false}, {100, 160, true}, {160, 160, false}, {100, 160, false}, {160, 0, false}};
  for (const auto& [login, news, isPaid] : polls) {
    // Both marks are reset for each case, so that an earlier payment cannot pass for a new one.
    user().setDoubtful(false);
    TipUtil::getInstance()->setNeedRequestCostTip(0);
    user().teamInfo.setVipDiamond(login);
    payments.hear(news);
    EXPECT_EQ(user().getDoubtful(), isPaid) << login << " " << news;
    EXPECT_EQ(TipUtil::getInstance()->getNeedRequestCostTip(), isPaid) << "there may be a gift for it";
  }
}

TEST_F(Recharge, ACancelledPaymentGivesNothing) {
  phone().answer("ucPay", {});
  press("buy pack 3");
  phone().say("ucPayResultResp", "-1");
  step(31);
  // The page is told that the purchase is over, although no money came and the balance stays.
  EXPECT_EQ(posted("buyFinishNotify"), 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_);
}

TEST_F(Recharge, ASecondTapOrdersNothingUntilTheStoreOfThePhoneHasFinished) {
  phone().answer("ucPay", {});
  // Three ways in which the phone's window can end: by a result, by the game coming back to the
  // foreground, or by ten seconds without either.
  const struct {
    const char* what;
    std::function<void()> end;
  } ends[] = {{"it has told the result", [&] { phone().say("ucPayResultResp", "-1"); }},
              {"its window has gone", [] { makeApplication()->willEnterForeground(); }},
              {"it never came", [&] { step(10); }}};
  for (int orders = 0; const auto& [what, end] : ends) {
    // A different pack in each round, since ordering the same one again could bring up the
    // question about a payment that is still awaited.
    const std::string pack = formatted("buy pack %d", 3 + orders);
    press(pack);
    press(pack);
    press("buy pack 2");
    // The number is raised here and used again in the next line, so these two expectations must
    // keep their order.
    EXPECT_EQ(phone().count("ucPay"), ++orders) << what;
    EXPECT_EQ(net().count("1162"), orders) << what;
    end();
    step(1);
  }
  press("buy pack 2");
  EXPECT_EQ(phone().count("ucPay"), 4);
}

TEST_F(Recharge, APackWhosePaymentMayStillArriveIsSoldAgainOnlyAfterAQuestion) {
  // These steps are combined in the cases: the game returns to the foreground, the phone reports a
  // cancelled payment, time passes, or somebody logs in. waitLong moves the game clock by ten
  // minutes and then gives the client a minute to react.
  const auto comeBack = [] { makeApplication()->willEnterForeground(); };
  const auto tell = [this] { phone().say("ucPayResultResp", "-1"), step(1); };
  const auto waitLong = [this] { SchedulerUtil::getInstance()->serverTime += 600, step(60); };
  const auto logIn = [this](Account account) { playAs(account), open(); };
  const struct {
    const char* what;
    std::function<void()> happens;
    bool isAsked;
    // Unless a case names another pack, the same one is bought again.
    const char* pack = "buy pack 3";
  } cases[] = {{"he is back before the phone tells the result", comeBack, true},
               {"he has looked elsewhere", [&] { tell(), press("viptq"), press("cz"); }, true},
               {"the phone has ended the game", [&] { logIn(Account::Manager); }, true},
               {"he buys another one", tell, false, "buy pack 4"},
               {"he has bought another one since", [&] { tell(), press("buy pack 4"), tell(); }, true},
               {"the payment has arrived", [&] { onServer("ask('paid')"), tell(); }, false},
               {"the server would have heard of it", [&] { tell(), step(66); }, false},
               {"the phone never tells", [&] { comeBack(), waitLong(); }, false},
               {"it is another account", [&] { logIn(Account::Veteran); }, false}};
  for (const auto& [what, happens, isAsked, pack] : cases) {
    // Lets the payment of the previous case grow old, so that it cannot cause the question in this
    // one.
    wallClock::advance(600);
    logIn(Account::Manager);
    phone().answer("ucPay", {});
    press("buy pack 3");
    happens();
    const auto orders = net().count("1162");
    press(pack);
    EXPECT_EQ(shows("刚才的付款还在确认中"), isAsked) << what;
    // Confirming the question sends the order, so each case ends with exactly one more.
    if (isAsked) press("ok");
    EXPECT_EQ(net().count("1162"), orders + 1) << what;
  }
}

TEST_F(Recharge, APaymentIsAwaitedUntilTheServerWasAskedAfterItsMinute) {
  // The payment reaches the server while the game is in the background, and only the wall clock
  // moves. On return the minute of waiting may be over before the client has had a chance to ask.
  const auto leave = [this](int seconds) {
    makeApplication()->enteredBackground();
    onServer("ask('paid')");
    wallClock::advance(seconds);
    makeApplication()->willEnterForeground();
  };
  const struct {
    const char* what;
    std::function<void()> happens;
  } cases[] = {{"he was away for a minute", [&] { leave(65); }},
               {"the response to an older request arrives on his return",
                [&] {
                  net().setSlow("1037", 30);
                  // Waits until a request for news is on its way, and only then leaves. Its late
                  // response belongs to the time before the absence and may not end the waiting.
                  for (const int before = net().count("1037"); net().count("1037") == before;) step(0.1f);
                  leave(300);
                  step(0.5f);
                  net().setSlow("1037", 0);
                }},
               {"the game clock is set back",
                [&] {
                  SchedulerUtil::getInstance()->serverTime -= 20;
                  step(5);
                  onServer("ask('paid')");
                }},
               {"he has no network after his return", [&] {
                  // The empty name applies the trouble to every request, so the client cannot ask
                  // at all until it is lifted.
                  net().trouble("", TestNet::Trouble::NoConnection);
                  leave(65);
                  step(90);
                  EXPECT_LT(phone().count("toast"), 20) << "the requests for the payment show no messages";
                  net().trouble("", TestNet::Trouble::None);
                }}};
  for (const auto& [what, happens] : cases) {
    SCOPED_TRACE(what);
    playAs(Account::Manager);
    open();
    phone().answer("ucPay", {});
    press("buy pack 3");
    phone().say("ucPayResultResp", "0");
    step(3);
    happens();
    const int orders = net().count("1162");
    // The short wait catches the moment before the payment is shown: the client has to ask its
    // question and may not order again.
    pressAndWait("buy pack 3", 0.1f);
    EXPECT_TRUE(shows("刚才的付款还在确认中"));
    EXPECT_EQ(net().count("1162"), orders);
    step(3);
    EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_ + 330);
  }
}

TEST_F(Recharge, APaymentIsAwaitedEvenIfTheGameClockWasAheadBefore) {
  SchedulerUtil& clock = *SchedulerUtil::getInstance();
  // The game clock runs five minutes ahead for a while and is then put right. A time remembered
  // from before must not make the new payment look old.
  clock.serverTime += 300;
  step(61);
  clock.serverTime -= 300;
  phone().answer("ucPay", {});
  press("buy pack 3");
  phone().say("ucPayResultResp", "0");
  step(0.05f);
  press("buy pack 3");
  EXPECT_TRUE(shows("刚才的付款还在确认中"));
}

TEST_F(Recharge, AServerThatRefusesTheNewsIsAskedMoreOftenForTenMinutesAtMost) {
  net().trouble("1037", TestNet::Trouble::Refused);
  phone().setPaymentDelay(SamplePayment::kNever);
  press("buy pack 3");
  // Eleven minutes, one more than the limit for the frequent requests; from then on the usual two
  // a minute are expected.
  step(660);
  net().forget();
  step(60);
  EXPECT_EQ(net().count("1037"), 2) << "every half minute, as before";
}

TEST_F(Recharge, NoPackCanBeBoughtWhileALatePaymentReloadsThePage) {
  phone().setPaymentDelay(5);
  press("buy pack 3");
  // Slows the reload of the page, so that there is a moment between the arrival of the payment and
  // the end of the loading.
  net().setSlow("1701", 60);
  const int before = user().teamInfo.getVipDiamond();
  // Advances in small steps and stops as soon as the payment is noticed. A larger step could miss
  // the moment in which the packs are blocked. After 100 tries it gives up and the next
  // expectation fails.
  for (int tries = 0; tries < 100 && user().teamInfo.getVipDiamond() == before; ++tries) step(0.1f);
  EXPECT_NE(user().teamInfo.getVipDiamond(), before);
  EXPECT_FALSE(canTap("buy pack 3"));
}

TEST_F(Recharge, NothingIsStoredOfAPaymentThatIsOver) {
  // The payments still awaited are stored as a text in the settings of the club; an empty text
  // means that none is left.
  const auto isKept = [] { return !settings::getText(clubSettingKey("payments")).empty(); };
  phone().answer("ucPay", {});
  for (const bool isPaid : {true, false}) {
    press("buy pack 3");
    phone().say("ucPayResultResp", "0");
    step(35);
    EXPECT_TRUE(isKept());
    if (isPaid) onServer("ask('paid')");
    // Together with the 35 seconds before, this is well over the minute of waiting. The entry has
    // to go whether or not the money came.
    step(61);
    EXPECT_FALSE(isKept()) << isPaid;
  }
}

TEST_F(Recharge, TheDesktopProgramReportsPaymentsOnlyToThisMachine) {
  // The first address names another host. The second merely begins like this machine's address,
  // and in the third that part is only the user information before the @, so the host is what
  // follows it. Comparing the beginning of the text would let the last two pass.
  for (const char* url :
       {"http://pay.example/paid", "http://127.0.0.1.example/paid", "http://127.0.0.1:80@a.example/paid"}) {
    net().answer("1162", formatted(R"({"code":200,"msg":"","data":{"orderId":"1","notifyUrl":"%s"}})", url));
    press("buy pack 3");
    EXPECT_EQ(posted("buyFinishNotify"), 0) << url;
    EXPECT_TRUE(shows("不支持充值"));
  }
}

TEST_F(Recharge, AGuestHasToConfirmBeforeHePays) {
  ConfigInfo::getInstance()->setOfficialStatus(1);
  ConfigInfo::getInstance()->setTouristStatus(1);
  press("buy pack 2");
  // The guest sees a question first; the order is sent only after the button below.
  EXPECT_EQ(net().count("1162"), 0);
  pressAndWait("setting_recharge_1t", 1);
  EXPECT_EQ(gainedOnServer(), 120);
}

TEST_F(Recharge, LegendPointsBecomeDiamondsUpToAThousand) {
  // With 900 of the thousand already used, 250 typed points are cut to the remaining 100.
  onServer("club.recharge.exchanged = 900");
  press("viptq");
  press("cz");
  press("btn_text_dh");
  type("typed number", "250");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds_ + 100);
  EXPECT_EQ(text("legend points"), "传奇点：200");
}

TEST_F(Recharge, ACardPaysOnThirtyDaysHoweverLateThePlayerComes) {
  // A purchase at noon is followed by visits at nine in the morning or at nine in the evening,
  // before and after the hour of the purchase. Neither may win or lose a day.
  const struct {
    int pack, diamonds;
    const char* hour;
  } cases[] = {{1, 100, "09:00:00"}, {1, 100, "21:00:00"}, {10, 60, "09:00:00"}, {10, 60, "21:00:00"}};
  for (const auto& [pack, diamonds, hour] : cases) {
    SCOPED_TRACE(formatted("%d %s", pack, hour));
    setTime("2026-04-30 12:00:00");
    // Both cards are ended first, so that days left from the sample club or an earlier case are
    // not added to the new 30.
    onServer(formatted(
        "club.recharge.cardEnds, club.recharge.nobleEnds = 0, 0 ask(1162, {rechargeId = %d}) ask('paid')", pack));
    int paid = 0;
    // Day 31 is included to show that it pays nothing more: pack 1 gives 30 * 100 = 3000 in all.
    for (int day = 1; day <= 31; ++day) {
      setTime(formatted("2026-05-%02d %s", day, hour));
      paid += onServer(R"((function()
        local before = club.diamond
        daily.recharge(club)
        return club.diamond - before
      end)())")
                  .asInt();
      // The count leaves out the current day: 29 on the first, 0 on the thirtieth, and it stays at
      // 0 afterwards.
      if (pack == 1) EXPECT_EQ(onServer("ask(1701).dayCount").asInt(), std::max(0, 30 - day));
    }
    EXPECT_EQ(paid, 30 * diamonds);
  }
}

TEST_F(Recharge, TheMonthCardsMarksDisappearWhenItEnds) {
  onServer("club.recharge.cardEnds = now() + 5");
  // Leaving the page and coming back makes it take over the new end of the card. Its last five
  // seconds are shown as 0 further days, and the mark has to vanish by itself when they are over.
  press("viptq");
  press("cz");
  EXPECT_TRUE(shows("剩0次"));
  step(6);
  EXPECT_FALSE(shows("剩0次"));
}

}  // namespace
