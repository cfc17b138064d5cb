// The match lottery, from the home screen to the shop where its chips are spent.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Draws/Lottery/OddsBar.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/base/json.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

// Starts from the home fixture because the lottery is opened on top of the home screen. The game
// keeps its own number of chips, so tests compare chips() with chipsOnServer() to catch the two
// drifting apart.
class Lottery : public HomeTest {
 protected:
  void open() {
    openScreen("ActivityLotteryLayer");
    step(0.5f);
  }
  static int chips() { return user().teamInfo.getChips(); }
  int chipsOnServer() { return onServer("club.chips").asInt(); }
};

TEST_F(Lottery, ThePlayerBetsClaimsBuysChipsAndSpendsThem) {
  openHome();
  open();
  EXPECT_EQ(text("chips"), "320");
  press("bet 101");
  press("outcome 1");
  type("typed number", "100");
  // The winnings shown include the stake: 100 chips at odds of 1.85 return 185, not 85.
  EXPECT_TRUE(shows("可赢：185"));
  press("ok");
  EXPECT_EQ(sent("1056", "quizId") + " " + sent("1056", "type") + " " + sent("1056", "num"), "101 1 100");
  EXPECT_EQ(text("chips"), "220");
  press("record 101");
  EXPECT_TRUE(shows("+185"));
  press("closeBtn");

  // The status is set by hand so that its clearing can be seen. It has to stay at 1 after the
  // first claim, because 202 is still open, and drop to 0 after the second.
  TipUtil::getInstance()->setQuizAwardStatus(1);
  press("lottery_end");
  EXPECT_EQ(sent("1055", "type"), "2");
  EXPECT_TRUE(shows("本期：竞猜1场"));
  press("claim 201");
  EXPECT_EQ(chips(), 220 + 185);
  EXPECT_FALSE(node<Widget>("claim 201")->isTouchable());
  EXPECT_TRUE(shows("总计：竞猜6场，猜中4场，净赢370筹码"));
  EXPECT_EQ(TipUtil::getInstance()->getQuizAwardStatus(), 1);
  press("claim 202");
  EXPECT_EQ(TipUtil::getInstance()->getQuizAwardStatus(), 0);
  EXPECT_EQ(chips(), chipsOnServer());
  LayerController::getInstance()->popSubLayer();
  step(0.5f);

  const long long diamonds = user().teamInfo.getDiamond();
  press("buy chips");
  type("typed number", "12");
  press("ok");
  // 320 - 100 = 220 after the bet, 185 and 123 from the two claims and 12 bought make 540. Each
  // bought chip costs two diamonds, hence 24.
  EXPECT_EQ(chips(), 220 + 185 + 123 + 12);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 24);
  press("btn_text_qpsc");
  step(0.5f);
  EXPECT_EQ(text("chips"), "540");
  press("buy 105002");
  EXPECT_EQ(text("chips"), "300") << "at the discount";
  EXPECT_EQ(chips(), chipsOnServer());
  expectSameAfterNewLogin(*this);
}

TEST_F(Lottery, ABetBeingPlacedSurvivesAReloadOfTheClubUnlessTheSameBetMayHaveBeenPlaced) {
  openHome();
  open();
  // Each pair gives the match opened during the reload and the number of bet requests expected in
  // all. A bet on 102 cannot repeat the lost one and may go on; a second one on 101 might, so its
  // popup is closed.
  for (const auto& [match, bets] : {std::pair{"bet 102", 2}, {"bet 101", 1}}) {
    // The counts would otherwise include the bets of the previous round.
    net().forget();
    // After a lost answer the game cannot know whether the bet counted, so it loads the club again
    // with 1001. Slowing that request leaves time to open the next bet before the club arrives.
    net().troubleOnce("1056", TestNet::Trouble::Lost);
    net().setSlow("1001", 120);
    press("bet 101");
    press("outcome 1");
    type("typed number", "10");
    press("ok");
    press(match);
    press("outcome 2");
    step(5);
    EXPECT_EQ(has("outcome 2"), bets == 2) << match;
    if (has("outcome 2")) {
      type("typed number", "20");
      press("ok");
    }
    step(3);
    EXPECT_EQ(net().count("1056"), bets);
    EXPECT_EQ(chips(), chipsOnServer());
  }
}

TEST_F(Lottery, ABetBeingPlacedSurvivesAReloadOfTheClubIfTheLastOneWasRefused) {
  const auto bet = [this](int outcome) {
    press("bet 101");
    press(formatted("outcome %d", outcome));
    type("typed number", "10");
    press("ok");
  };
  // The game itself refuses a bet while the club is being loaded again.
  for (const bool isRefusedByServer : {true, false}) {
    SCOPED_TRACE(isRefusedByServer);
    // Undoes the slowness of the previous round, so that the login and the opening of the home
    // screen are not held up by it.
    net().setSlow("1001", 0);
    playAs(Account::Manager);
    openHome();
    open();
    net().forget();
    net().setSlow("1001", 300);
    if (isRefusedByServer) {
      net().troubleOnce("1056", TestNet::Trouble::Refused);
      bet(1);
    }
    // The lost answer to the purchase is what starts the reload here. It leaves chips in doubt but
    // no bet, so the popup opened below may stay.
    net().troubleOnce("1057", TestNet::Trouble::Lost);
    press("buy chips");
    type("typed number", "12");
    press("ok");
    if (!isRefusedByServer) bet(1);
    // The bool counts as 1 or 0: a bet refused by the server was sent once, while one refused by
    // the game never left it.
    EXPECT_EQ(net().count("1056"), isRefusedByServer);
    press("bet 101");
    press("outcome 2");
    step(8);
    EXPECT_FALSE(user().getDoubtful());
    EXPECT_TRUE(has("outcome 2"));
  }
}

TEST_F(Lottery, AClaimWhoseResponseHasNoResultsKeepsTheShownOnes) {
  openHome();
  open();
  press("lottery_end");
  // The number in the answer is the new total and replaces the old one, it is not added. The
  // missing results must not be taken for zeros.
  answerWith(1220, R"({"propNum":500})");
  press("claim 201");
  EXPECT_EQ(chips(), 500);
  EXPECT_FALSE(shows("总计：竞猜0场"));
}

TEST_F(Lottery, OnlyAStakeOnTheRightOutcomeWinsAndOnlyInTheFollowingWeek) {
  // Asks for the ended matches and returns one member of each as a compact JSON array, in the
  // order of the list.
  const auto ended = [this](const char* member) {
    return compactJson(
        onServer(formatted("list(ask(1055, {type = 2}).list, function(quiz) return quiz.%s end)", member)));
  };
  onServer(
      "(function() ask(1056, {quizId = 101, type = 2, num = 50}) ask(1056, {quizId = 102, type = 2, num = 10}) end)()");
  setTime("2026-03-10 10:00:00");
  // The first match ended with outcome 2, on which 50 chips were placed, and the second with 1,
  // while its stake was on 2. So only the first has an award waiting.
  EXPECT_EQ(ended("matchStatus"), "[2,1,6,2,1,2]");
  EXPECT_EQ(ended("awardStatus"), "[1,0,0,0,0,0]");
  // The 50 chips at odds of 3.4 return 170; both stakes, 50 + 10, are taken off to get the net
  // result of the week.
  EXPECT_EQ(onServer("ask(1055, {type = 2}).lastLog.propNum"), 170 - 60);
  EXPECT_EQ(onServer("ask(1220, {quizId = 201}).propNum"), 320 - 60 + 170);
  setTime("2026-03-20 10:00:00");
  EXPECT_EQ(ended("awardStatus"), "[0,0,0,0,0,0]");
}

TEST_F(Lottery, BettingOnTheSameOutcomeEachWeekLosesChipsInAYear) {
  constexpr int kWeeks = 52, kOutcomes = 3 + 2 + 6 + 3 + 2 + 3;
  constexpr const char* kOdds[] = {"homeWin", "draw", "visitingWin", "fourWin", "fiveWin", "sixWin"};
  std::map<std::pair<int, int>, double> won;  // for one chip a week, by match and outcome
  for (int week = 0; week < kWeeks; ++week) {
    wallClock::advance(7 * 86400);
    for (const Json::Value& quiz : onServer("ask(1055, {type = 2}).list")) {
      const int outcome = quiz["matchStatus"].asInt();
      ASSERT_TRUE(outcome >= 1 && outcome <= 6);
      // Adds what one chip on the winning outcome returns. The match numbers repeat from week to
      // week, so the sums of a year collect under the same keys.
      won[{quiz["id"].asInt(), outcome}] += std::stod(quiz[kOdds[outcome - 1]].asString());
    }
  }
  EXPECT_EQ(won.size(), kOutcomes) << "each outcome wins now and then";
  // One chip a week costs 52 in a year, so a sum below 52 is a loss whichever outcome was backed.
  for (const auto& [bet, chips] : won) EXPECT_LT(chips, kWeeks) << bet.first << " " << bet.second;
}

TEST_F(Lottery, BetsOfAClubSavedWithOtherOddsKeepTheirOdds) {
  const auto odds = [this](int type) { return onServer(formatted("ask(1055, {type = %d}).list[5].draw", type)); };
  EXPECT_EQ(odds(1), "2.40");
  // Removing the saved odds imitates a club stored without them; its running week then gets 4.00
  // instead of 2.40.
  playAs(Account::Manager, "club.lottery.stakes, club.lotteryOdds = {[1052] = 100}, nil");
  EXPECT_EQ(odds(1), "4.00");
  setTime("2026-03-10 10:00:00");
  EXPECT_EQ(odds(1), "2.40");
  // The new week uses 2.40, but the ended one keeps 4.00, the odds at which its bet was made.
  EXPECT_EQ(odds(2), "4.00");
  onServer("club.lottery.results[5] = 2");
  // 100 chips at 4.00 pay 400; with the present odds it would be only 240.
  EXPECT_EQ(onServer("ask(1220, {quizId = 205}).propNum"), 320 + 400);
  setTime("2026-03-17 10:00:00");
  EXPECT_EQ(odds(2), "2.40");
}

TEST_F(Lottery, ANewClubOnTheSampleServerHasWinningsOfTheWeekBefore) {
  setTime("2026-03-10 10:00:00");
  net().answers().reset();
  playAs(Account::Manager);
  EXPECT_EQ(onServer("ask(1055, {type = 2}).lastLog.propNum"), 340 + 105 - 200);
}

TEST_F(Lottery, AnExpiredDiscountIsNoLongerShown) {
  SchedulerUtil::getInstance()->start();
  openHome();
  // The extra fields are inserted right after the price, so a non-empty text has to begin with a
  // comma to keep the JSON valid.
  const auto shopWith = [](const char* discount) {
    return formatted(R"({"propList":[{"id":1,"type":3,"goodsId":717,"goodsNum":1,"price":300%s}]})", discount);
  };
  answerWith("1569", shopWith(R"(,"activityType":2,"disCountPrice":240,"remainingTime":3)"));
  openScreen("ActivityLotteryStoreLayer");
  step(1);
  EXPECT_TRUE(shows("240"));
  // The answer is changed before the three seconds are over, so the request sent at the end of the
  // discount already gets the list without it.
  answerWith("1569", shopWith(""));
  step(5);
  EXPECT_FALSE(shows("240"));
  EXPECT_TRUE(shows("300"));
  EXPECT_EQ(net().count("1569"), 2);
}

TEST_F(Lottery, ABetWithoutChipsOffersToBuySome) {
  onServer("club.chips = 0");
  openHome();
  open();
  press("bet 101");
  EXPECT_TRUE(shows("筹码不足"));
  press("ok");
  EXPECT_TRUE(shows(texts::lottery("title1")));
}

TEST_F(Lottery, AnOutcomeWithLongOddsKeepsANarrowSegment) {
  const struct {
    int type;
    double odds[3];
    std::vector<int> widths;
  } cases[] = {{1, {1.5, 4, 20}, {353, 132, 54}},
               {4, {2, 2, 0}, {270, 270}},
               {1, {2, 0, 2}, {243, 54, 243}},
               {1, {}, {180, 180, 180}}};
  // The widths share 540 in proportion to 1 / odds, but none falls below 54. Odds of 20 would get
  // only 27, so that segment takes 54 and the other 486 are split as 353 and 132, with fractions
  // cut off. An outcome without odds also gets 54, and with no odds at all the parts are equal.
  for (const auto& [type, odds, widths] : cases) {
    ActivityLotteryVo quiz;
    quiz.setQuizType(type);
    quiz.setHomeWinOdds(odds[0]);
    quiz.setDrawOdds(odds[1]);
    quiz.setVisitWinOdds(odds[2]);
    EXPECT_EQ(oddsWidths(quiz), widths);
  }
}

TEST_F(Lottery, WinningsAreRoundedUpToWholeChips) {
  const struct {
    int stake;
    double odds;
    int winnings;
  } cases[] = {{100, 1.85, 185}, {100, 1.855, 186}, {50, 2.01, 101}, {100, 1.1, 110}, {0, 3, 0}, {10, 0, 0}};
  // Plain rounding up is not enough: 100 * 1.1 is slightly more than 110 in binary floating point
  // and would become 111. Real fractions still go up, as 50 * 2.01 = 100.5 gives 101.
  for (const auto& [stake, odds, winnings] : cases)
    EXPECT_EQ(ActivityLotteryVo::winningsOf(stake, odds), winnings) << odds;
}

}  // namespace
