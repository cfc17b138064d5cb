#include "Model/Readers/Balances.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class FootballTrials : public HomeTest {
 protected:
  void arrive(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    SchedulerUtil::getInstance()->start();
    openHome();
    pressAndWait("ActivityLayer", 1);
    for (int i = 0; i < 40 && !canTap("activityicon 1037"); ++i) drag("icons", {-250, 0});
    pressAndWait("activityicon 1037", 0.5f);
  }
  void takeWon() {
    waitFor("ok");
    step(1);
    press("ok");
  }
  static long long diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(FootballTrials, TheBallIsPlayedUpToTheGoalAndEachShotIsPaidForOnce) {
  arrive();
  const long long before = diamonds();
  press("road 1");
  EXPECT_EQ(sent("2097", "position"), "1");
  tapAt({320, 480});
  takeWon();
  EXPECT_EQ(diamonds(), before) << "the first one is free";
  EXPECT_EQ(TipUtil::getInstance()->getFootballTrialsStatus(), 0);
  EXPECT_FALSE(canTap("road 1")) << "from here the ball can only go straight on, or to the right";
  press("road 3");
  EXPECT_EQ(sent("2097", "position"), "2");
  EXPECT_EQ(diamonds(), before - 20);
  step(1);
  EXPECT_FALSE(canTap("shot"));
  takeWon();
  press("shot");
  takeWon();
  press("shot");
  step(0.5f);
  waitFor("球进了");
  takeWon();
  EXPECT_TRUE(canTap("road 1"));
  press("prizes");
  EXPECT_TRUE(shows("剩余2") && !shows("剩余3")) << "one of three is won";
  press("ok");
  expectSameAfterNewLogin(*this);
}

TEST_F(FootballTrials, APlayerWhoCannotPayIsOfferedARecharge) {
  arrive("club.diamond, club.footballTrials.free = 19, 0");
  press("shot");
  EXPECT_TRUE(shows("钻石不足"));
  EXPECT_EQ(net().count("2097"), 0);
  press("cancel");
  onServer("gain{[714] = 100}");
  storeDiamonds(119);
  EXPECT_EQ(text("diamonds"), "119");
  press("run on");
  takeWon();
  expectSameAfterNewLogin(*this);
}

TEST_F(FootballTrials, RunsBringBackNoDiamondsExceptTenPrizesAWeek) {
  const struct {
    const char* won;
    int diamonds;
  } cases[] = {{"", 10 * 50}, {"club.footballTrials.won[2] = 14", 0}};  // a club may have won more than ten before
  for (const auto& [won, diamonds] : cases) {
    SCOPED_TRACE(won);
    arrive(formatted("club.diamond = 10000 %s", won));
    onServer("(function() for _ = 1, 100 do ask(2098) end end)()");
    EXPECT_EQ(onServer("club.diamond"), 10000 - 100 * 60 + diamonds);
  }
}

TEST_F(FootballTrials, AShotWithAnEmptyResponseKeepsTheState) {
  arrive();
  const long long before = diamonds();
  answerWith(2097, R"({"text":"a"})");
  press("road 2");
  takeWon();
  EXPECT_EQ(diamonds(), before);
  EXPECT_EQ(text("morale"), "65/100");
  EXPECT_TRUE(canTap("road 1"));
}

}  // namespace
