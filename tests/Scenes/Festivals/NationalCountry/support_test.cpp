// The support for a country, from the choice to its awards.
#include "Base/Texts.h"
#include "Scenes/Festivals/NationalCountry/NationalCountryGameLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"
#include "tests/driver/holdings.h"

namespace {

// Enters the panel under icon 1012 and takes shots there. Panel state carries on between the
// calls, so enter has to come first and shoot needs the shooting game open.
struct CountrySupport : GamePanelTest {
  void enter() { enterPanel("ActivityLayer", 1012); }
  // A shot takes three presses in this order: start, angle, power. The second afterwards gives the
  // shot time to finish, so that its score can be read from the request.
  void shoot() {
    press("btn_shoot");
    press("btn_angle");
    press("btn_power");
    step(1);
  }
  // Reads the purse afresh on each call, so a value saved earlier can be compared with the one
  // after a claim.
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(CountrySupport, ACountryIsChosenAndEachShotEarnsItsPointsAndGoodsOnce) {
  enter();
  EXPECT_EQ(TipUtil::getInstance()->getNationalCountryAwardTip(), 1);
  press("img_select");
  // The three totals cover the ways of writing a number: tens of millions, units of ten thousand,
  // and 9999, which is still written in full.
  EXPECT_TRUE(shows("助威1千万") && shows("助威987万") && shows("助威9999"));
  press("country 6");
  press("btn_cheer");
  EXPECT_EQ(sent("2306", "countryId"), "6");
  EXPECT_EQ(text("txt_val"), "0");

  press("zhuweitiaozhan");
  EXPECT_EQ(text("txt_count"), "5/5");
  // Both expectations on coins below count from this value: 2000 after the first shot and 4000
  // after the second, whatever the points were.
  const long long coins = user().teamInfo.getCoin();
  shoot();
  const int points = toInt(sent("2307", "score"));
  EXPECT_TRUE(points == 40 || points == 50 || points == 60);
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 2000);
  press("ok");
  EXPECT_EQ(text("txt_count"), "4/5");
  // Holding the response keeps the second shot unanswered until the player has pressed back.
  // Released earlier, it would arrive while the game is still open and prove nothing about
  // leaving.
  net().hold();
  shoot();
  press("back");
  net().release();
  step(0.5f);
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 4000) << "the player has left, but the shot counts";
  press("ok");
  // The panel's points are compared with the server's, since the score of the second shot is not
  // known to the test.
  EXPECT_EQ(toInt(text("txt_val")), onServer("club.support.score").asInt());

  // img_award brings 20 diamonds the first time. Pressed again it sends no second 2308 but leads
  // to award1, which adds 60, hence 80 in all.
  const long long before = diamonds();
  press("img_award");
  press("ok");
  EXPECT_EQ(diamonds(), before + 20);
  press("img_award");
  EXPECT_EQ(net().count("2308"), 1);
  press("award1");
  press("ok");
  EXPECT_EQ(diamonds(), before + 80);
  expectSameAfterNewLogin(*this);
}

// Weeks run in a circle of five, and the score lasts until the circle starts again. From week 4,
// 21 days lead over 5 and 1 to 2, so the score of 9 is cleared; from week 1 they lead to 4 and it
// stays.
TEST_F(CountrySupport, WeeksWithoutAVisitCountAsWell) {
  const struct { int week, days, then; } cases[] = {{1, 7, 2}, {1, 21, 4}, {4, 7, 5}, {5, 7, 1}, {4, 21, 2}};
  for (const auto& [week, days, then] : cases) {
    onServer(formatted("club.support.week = %d club.support.score = 9 weekly.support(club, %d)", week, days));
    EXPECT_EQ(onServer("club.support.week"), then) << week << " " << days;
    // A resulting week that is not greater than the old one means that the circle has started
    // again, which holds for the lengths of time in the table.
    EXPECT_EQ(onServer("club.support.score"), then > week ? 9 : 0) << week << " " << days;
  }
}

TEST_F(CountrySupport, CoinsOfTheFormerPurseMoveIntoTheBag) {
  // The 240 points join the 5 coins already in the bag. The second daily run must add nothing, or
  // the sum would exceed 245.
  onServer("club.bag[1563] = 5 club.nationPoints = 240 daily.support(club)");
  onServer("daily.support(club)");
  EXPECT_EQ(onServer("club.bag[1563]"), 245);
}

// Two kinds of failure are repeated with ok and one is given up with cancel. Points and remaining
// shots are followed along with the server, so a shot counted twice would show in both.
TEST_F(CountrySupport, AShotWithoutAResponseIsSentAgainAndCountsOnce) {
  playAs(Account::Veteran);
  enter();
  press("zhuweitiaozhan");
  // The veteran already has points, so the sum starts from the server's score and not from zero.
  int points = onServer("club.support.score").asInt(), left = 5;
  for (const auto trouble : {TestNet::Trouble::NoConnection, TestNet::Trouble::Lost}) {
    // The trouble hits one request only, so the repeat started by ok gets through. With Lost the
    // server may have counted the shot already, and the repeat must not add its points again.
    net().troubleOnce("2307", trouble);
    shoot();
    press("ok");
    if (trouble == TestNet::Trouble::NoConnection) press("ok");  // closes the message about the goods of the shot
    points += toInt(sent("2307", "score"));
    EXPECT_EQ(onServer("club.support.score"), points);
    EXPECT_EQ(text("txt_count"), formatted("%d/5", --left));
  }
  // After cancel the shot is given up and the button must be usable again, not left waiting for a
  // response.
  net().troubleOnce("2307", TestNet::Trouble::NoConnection);
  shoot();
  press("cancel");
  EXPECT_TRUE(canTap("btn_shoot"));
  press("back");
  press("back");
  expectSameAfterNewLogin(*this);
}

// The first shot is still under way when the player comes back, so the second one sends nothing.
// Once the first is settled, a further shot goes out as the second request.
TEST_F(CountrySupport, AShotThatCouldNotBeSentWhileAnotherIsOpenCanBeRepeated) {
  playAs(Account::Veteran);
  enter();
  press("zhuweitiaozhan");
  // The delay has to outlast leaving, returning and the second shot; otherwise the two requests
  // would not overlap.
  net().setSlow("2307", 600);
  shoot();
  press("back");
  press("zhuweitiaozhan");
  shoot();
  EXPECT_EQ(net().count("2307"), 1);
  step(10);
  press("ok");
  shoot();
  EXPECT_EQ(net().count("2307"), 2);
}

TEST_F(CountrySupport, ChangingTheCountryCostsDiamondsAndIsImpossibleInTheThirdWeek) {
  // A price of 0 marks the week in which no change is possible: there is only a message without a
  // cancel button, no request and no cost.
  const struct { int week, price; } cases[] = {{1, 300}, {2, 1000}, {3, 0}};
  for (const auto& [week, price] : cases) {
    playAs(Account::Veteran, formatted("club.support.week, club.support.country = %d, 2", week));
    // The loop enters the panel three times, so the counts are cleared to make the expected number
    // of 2306 requests hold for one week alone.
    net().forget();
    enter();
    const long long before = diamonds();
    press("img_country");
    press("country 3");
    press("btn_cheer");
    if (price) EXPECT_TRUE(shows(std::to_string(price)));
    EXPECT_EQ(has("cancel"), price > 0);
    press("ok");
    EXPECT_EQ(net().count("2306"), price ? 1 : 0) << week;
    EXPECT_EQ(diamonds(), before - price);
    EXPECT_FALSE(has("btn_cheer"));
  }
}

// The server has taken the choice, but the player learns neither this nor the state, as 2305 is
// refused too. Going to another panel and back loads the state anew, and the points appear in
// place of the choice.
TEST_F(CountrySupport, ThePanelLoadsTheChosenCountryAtTheNextVisitAfterALostResponse) {
  enter();
  press("img_select");
  press("country 6");
  net().troubleOnce("2306", TestNet::Trouble::Lost);
  // With the lost response alone, reloading the state could repair the panel at once, and the next
  // visit would not be put to the test.
  net().trouble("2305", TestNet::Trouble::Refused);
  pressAndWait("btn_cheer", 3);
  EXPECT_FALSE(has("txt_val"));
  net().trouble("2305", TestNet::Trouble::None);
  press("activityicon 1011");
  press("activityicon 1012");
  EXPECT_EQ(text("txt_val"), "0") << "otherwise the player chooses again, and pays for it";
}

// In week 5 shooting is closed and awards are handed out. One is claimed by its id, the rest
// together, and the rank award on its own page.
TEST_F(CountrySupport, AwardsForPointsAreClaimedSinglyOrTogetherAndTheRankAwardOnce) {
  playAs(Account::Veteran, "club.support.week = 5");
  enter();
  EXPECT_FALSE(node<ControlButton>("zhuweitiaozhan")->isEnabled());
  press("awards");
  press("claim 402");
  press("ok");
  EXPECT_EQ(sent("2308", "awardId"), "402");
  // The refused claim must not mark the awards as taken: after a turn to the ranks and back, the
  // same button claims them, as the server's entry for 403 shows.
  net().trouble("2308", TestNet::Trouble::Refused);
  press("btn_onekey");
  net().trouble("2308", TestNet::Trouble::None);
  step(3);
  press("btn_rank");
  press("btn_score");
  press("btn_onekey");
  press("ok");
  EXPECT_EQ(onServer("club.support.taken[403]").asBool(), true);
  EXPECT_FALSE(canTap("btn_onekey")) << "nothing is left to take";
  press("btn_rank");
  press("btn_awrd");
  press("ok");
  EXPECT_FALSE(canTap("btn_awrd"));
  press("btn_close");
  EXPECT_EQ(net().count("2305"), 2);
  expectSameAfterNewLogin(*this);
}

// Up to the fourth award the bar measures the whole sum against 648, so 647 gives 99 percent,
// rounded down. Later it measures the stretch between two awards: 800 is 152 beyond 648, out of
// 1000 - 648 = 352, which makes 43 percent.
TEST_F(CountrySupport, RechargesFillTheFirstFourAwardsTogetherAndLaterOnesSingly) {
  // The last case has two awards that need the same 1000, so the stretch is 0 long. It must read
  // 0/0 and 100 percent rather than divide by zero, and 900 must not give a negative part.
  const struct {
    int money;
    const char *taken, *price;
    float percent;
    const char* rate;
    bool first;
  } cases[] = {{647, "", "648元", 99, "", true},
               {648, "1#2#3", "648元", 100, "", true},
               {800, "1#2#3#4", "352元", 43, "152/352", false},
               {1000, "1#2#3#4", "352元", 100, "352/352", false},
               {900, "1#2#3#4#5", "0元", 100, "0/0", false}};
  for (const auto& [money, taken, price, percent, rate, first] : cases) {
    // Awards 5 and 6 come before 1 to 4 in the answer, so the panel has to go by their ids and
    // amounts, not by their places in the list.
    answerWith(2305, formatted(R"({"week":1,"userInfo":{"countryId":2,"sumMoney":%d,"rechargeAward":"%s"},"awardInfo":{
        "rechargeAwardList":[{"id":5,"needNum":1000},{"id":6,"needNum":1000},{"id":1,"needNum":60},{"id":2,"needNum":128},{"id":3,"needNum":328},
                             {"id":4,"needNum":648}]}})",
                               money, taken));
    enter();
    EXPECT_EQ(text("award4"), price) << money;
    EXPECT_EQ(node<LoadingBar>("progress_recharge")->percent(), percent);
    EXPECT_EQ(has("txt_recharge") ? text("txt_recharge") : "", rate);
    EXPECT_EQ(has("award1"), first);
  }
}

// With 2305 refused, the panel must remember by itself what the player has just done: first the
// chosen country, then the claimed awards.
TEST_F(CountrySupport, AChosenCountryAndClaimedAwardsAreKnownEvenIfTheStateCannotBeLoaded) {
  enter();
  press("img_select");
  press("country 6");
  net().trouble("2305", TestNet::Trouble::Refused);
  press("btn_cheer");
  press("img_country");
  press("country 3");
  press("btn_cheer");
  EXPECT_TRUE(shows("300")) << "another country has its price";
  press("cancel");
  press("btn_cancel");
  // Switching to another panel and back while 2305 works gives the second half a properly loaded
  // state, before loading is refused again.
  notifications::post("activitylayer", 1000);
  step(0.5f);
  net().trouble("2305", TestNet::Trouble::None);
  notifications::post("activitylayer", 1012);
  step(0.5f);
  net().trouble("2305", TestNet::Trouble::Refused);
  press("img_award");
  press("ok");
  step(12);  // the state is requested once more, and refused again
  // The first press claimed the daily goods, so this one leads to the list with award1. Of the two
  // presses on award1 only the first sends, which makes two 2308 requests in all.
  press("img_award");
  press("award1");
  press("ok");
  press("award1");
  EXPECT_EQ(net().count("2308"), 2);
}

// The price depends on the week: 300 in week 1, but 1000 in week 2. A question still open from the
// old week would let the player agree to a price that no longer holds.
TEST_F(CountrySupport, TheChoiceOfACountryIsClosedWhenANewWeekBegins) {
  playAs(Account::Veteran, "club.support.week, club.support.country = 1, 2");
  enter();
  press("img_country");
  press("country 3");
  press("btn_cheer");
  EXPECT_TRUE(shows("300"));
  onServer("club.support.week = 2");
  notifications::post("NationalCountryAwardPop");
  step(0.5f);
  EXPECT_FALSE(has("btn_cheer"));
  EXPECT_FALSE(has("cancel")) << "nor can the old price be agreed to";
}

TEST_F(CountrySupport, APlayerWithoutACountryLearnsInTheThirdWeekThatItIsTooLate) {
  // The answer has no userInfo, which stands for a player without a country, and week 3 is when
  // choosing ends. The choice is then refused without a request, and the tip goes out.
  answerWith(2305, R"({"week":3,"awardInfo":{"countryList":[{"countryId":3}]}})");
  enter();
  press("img_select");
  press("country 3");
  press("btn_cheer");
  EXPECT_TRUE(shows(texts::activitytwo("national5")));
  press("ok");
  EXPECT_EQ(net().count("2306"), 0);
  EXPECT_EQ(TipUtil::getInstance()->getNationalCountryAwardTip(), 0);
}

TEST_F(CountrySupport, TheShotsAreRenewedOnTheNextDay) {
  // Two minutes before midnight; the 300 seconds further down lead to three minutes past it, so
  // the shots must be renewed while the game stays open.
  setTime("2026-03-04 23:58:00");
  playAs(Account::Veteran, "club.support.played = 5");
  enter();
  // The clock is set from the server's changed time before it starts, as the new day is noticed by
  // this clock.
  SchedulerUtil::getInstance()->serverTime = onServer("now()").asInt64() - SchedulerUtil::kBehind;
  SchedulerUtil::getInstance()->start();
  press("zhuweitiaozhan");
  EXPECT_EQ(text("txt_count"), "0/5");
  step(300);
  EXPECT_EQ(text("txt_count"), "5/5");
  EXPECT_TRUE(canTap("btn_shoot"));
}

// A row covers a hundred units including its lower end: 299.9 is still row 0 and 300 is row 1. At
// 500 the rows begin again with 0.
TEST(ShotPower, ThePowerOfAShotChoosesTheRowOfItsTarget) {
  const std::pair<float, int> cases[] = {{200, 0}, {299.9f, 0}, {300, 1}, {399.9f, 1}, {400, 2}, {499.9f, 2}, {500, 0}};
  for (const auto& [power, row] : cases) EXPECT_EQ(NationalCountryGameLayer::rowOf(power), row) << power;
}

}  // namespace
