// The forecasts of a cup, from the choice of a country to the awards.
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct CupForecast : GamePanelTest {
  void SetUp() override { SchedulerUtil::getInstance()->start(); }
  void enter() { enterPanel("ActivityLayer", 1064); }
  // Tasks open the list of countries. Its rows have an icon of the same name, so the second press
  // searches within the country's row only.
  void choose(const char* task, const char* country) {
    press(task);
    pressIn(country, "img_icon");
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(CupForecast, AForecastIsFreeInTheFirstPhaseThenCostsDiamondsAndWinsAwards) {
  enter();
  const long long before = diamonds();
  choose("img_icon1", "country 3");
  EXPECT_EQ(sent("1994", "taskId"), "1");
  EXPECT_EQ(sent("1994", "countryId"), "3");
  EXPECT_FALSE(has("country 3"));
  EXPECT_EQ(diamonds(), before);
  EXPECT_EQ(TipUtil::getInstance()->getAsianCupStatus(), 1);

  choose("img_icon2", "country 1");
  // The phase changes on the server alone; entering again loads it.
  onServer("club.forecast.phase = 2");
  enter();
  choose("img_icon3", "country 2");
  EXPECT_TRUE(shows("100钻石"));
  press("cancel");
  // Both requests are from the free phase. After "cancel" the list is still open, so the country
  // can be pressed again without the task.
  EXPECT_EQ(net().count("1994"), 2);
  pressIn("country 2", "img_icon");
  press("ok");
  EXPECT_EQ(diamonds(), before - 100);

  press("jl");
  press("btn_gift1");
  press("ok");
  // The first gift brings 20 of the 100 diamonds back.
  EXPECT_EQ(diamonds(), before - 80);
  press("btn_gift2");
  press("ok");
  // The status stays at 1 as long as the award of a forecast can be claimed, and drops to 0 after
  // that.
  EXPECT_EQ(TipUtil::getInstance()->getAsianCupStatus(), 1);
  press("claim 1");
  press("ok");
  EXPECT_EQ(TipUtil::getInstance()->getAsianCupStatus(), 0);
  press("btn_gift3");
  EXPECT_TRUE(shows("礼包内容"));
  // Two gifts and one claim. The third gift only shows its contents and sends nothing.
  EXPECT_EQ(net().count("1996"), 3);
  expectSameAfterNewLogin(*this);
}

TEST_F(CupForecast, AForecastWithoutEnoughDiamondsShowsTheShortageAndSendsNothing) {
  // A Lua assignment to two fields at once: phase 2, where a forecast costs 100, and 99 diamonds,
  // one too few.
  playAs(Account::Manager, "club.forecast.phase, club.diamond = 2, 99");
  enter();
  choose("img_icon1", "country 3");
  press("ok");
  EXPECT_EQ(net().count("1994"), 0);
  EXPECT_FALSE(has("country 3"));
  EXPECT_TRUE(has("cancel"));
}

TEST_F(CupForecast, AChangedForecastIsNotPaidAgainIfThePageFailsToReload) {
  playAs(Account::Manager, "club.forecast.phase, club.forecast.chosen[1] = 2, 3");
  enter();
  const long long before = diamonds();
  // Set after entering, so the first loading succeeds and only the one after the forecast fails.
  net().trouble("1992", TestNet::Trouble::Refused);
  choose("img_icon1", "country 2");
  press("ok");
  EXPECT_EQ(diamonds(), before - 100);
  step(3);
  press("img_icon1");
  // The new choice is marked although the page could not be loaded again; otherwise the player
  // would pay a second time for the same country.
  EXPECT_TRUE(part("country 2", "img_select")->isVisible());
  tapAt(seen::area(*part("country 2", "img_icon")).middle());
  step(1);
  EXPECT_FALSE(has("ok")) << "the game offers the same country for another 100 diamonds";
}

TEST_F(CupForecast, ResultsMarkEachForecastAndTheEndOfAPhaseSendsOneRequest) {
  // The first forecast names the country that won, 5 and 5, the second a different one, 5 against
  // 6, and the third has neither, so it gets no mark.
  answerWith(1992, R"({"activityStatus":4,"remainTime":2,"countryList":[{"id":1,"type":1,"countryId":5,"awardId":5},
      {"id":2,"type":1,"countryId":5,"awardId":6},{"id":3,"type":1},{"id":4,"type":9}]})");
  enter();
  EXPECT_EQ(node<ImageView>("img_flag1")->pictureName(), "acf_correct.png");
  EXPECT_EQ(node<ImageView>("img_flag2")->pictureName(), "acf_error.png");
  EXPECT_FALSE(has("img_flag3"));
  step(4);
  // In status 4 the end of the remaining time, two seconds, asks for nothing new.
  EXPECT_EQ(net().count("1992"), 1);
  press("btn_forecast");
  EXPECT_TRUE(shows("猜中9场"));
  press("btn_close");
  answerWith(1992, R"({"activityStatus":3,"remainTime":2})");
  enter();
  // This answer has to be in place before the two seconds are over. It says that no time remains,
  // and must not start a row of further requests: one for each of the two visits and one for the
  // end of the phase make three.
  answerWith(1992, R"({"activityStatus":3,"remainTime":0})");
  step(6);
  EXPECT_EQ(net().count("1992"), 3);
}

}  // namespace
