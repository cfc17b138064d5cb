/*
 * Walks through the cup of the month in its stages, from the choice of a country and its lent
 * players to the time after the end. Each test puts the club into a stage by a Lua script, opens
 * the cup from the home screen and checks requests, texts and the balance of diamonds. Command
 * 2067 loads the cup, 2068 sends the chosen players, 2069 changes the country, 2071 plays a match
 * and 2076 loads the rankings. Tests that alter the answer to 2067 visit the ranking and come
 * back, because the return makes the cup load again.
 */
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupLayer.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupPvpMatch.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupRankLayer.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupStartPop.h"
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/BwcUserData.h"
#include "Util/Team/UserData.h"
#include "engine/scene/reentry.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

const Launches kBestWorldCup{{.name = "best world cup",
                              .start = STARTS(startBestWorldCupPvpMatch(screen, done)),
                              .command = 2071,
                              .luaTypeName = "bestworldcuppvp",
                              .scripted = R"({"luaMatchStatus":1,$played})"}};

class BestWorldCupWalk : public CupWalk {
 protected:
  // The script in more runs after the cup and its stage are set, so it can build on them. The
  // space at the end of the format keeps the two pieces of Lua apart.
  void enter(int stage, const std::string& more = "") {
    goHome(formatted("club.month = {mode = 'bestWorldCup', stage = %d} ", stage) + more);
    press("match001");
    scrollTo("bwc1", "modes");
    press("bwc1");
  }
  bool says(const char* key) { return shows(texts::bestWorldCup(key)); }
  template <class T>
  static bool isOnTop() {
    return as<T>(LayerController::getInstance()->getCurSubLayer());
  }
  static BwcUserData& squad() { return *BwcUserData::getInstance(); }
};

TEST_F(BestWorldCupWalk, ACountryLendsThreePlayersWhoCanBeLinedUp) {
  enter(1);
  press("country 1");
  press("xuanze");
  EXPECT_FALSE(canTap("btn_confirm"));
  // Three players are the limit, so the fourth press, at player 3, only brings the message. Once
  // player 2 is given back there is room for him, and the request lists the players in the order
  // of choice: 1, 4, 3.
  for (const char* player : {"player 1", "player 2", "player 4", "player 3"}) press(player);
  EXPECT_TRUE(says("select_tip6"));
  press("player 2");
  press("player 3");
  press("btn_confirm");
  EXPECT_EQ(sent("2068", "countryId"), "1");
  EXPECT_EQ(sent("2068", "playerStr"), "1#4#3");
  EXPECT_TRUE(says("select_tip2"));
  press("zrgl");
  ASSERT_TRUE(isOnTop<BwcLineupLayer>());
  EXPECT_EQ(squad().getCountryId(), 1);
  int lent = 0;
  // The comparison adds 1 for each lent player and 0 for the club's own.
  for (auto [id, player] : squad().playerDic) lent += player.getRentStatus() == 1;
  EXPECT_EQ(lent, 3);
  EXPECT_TRUE(text("set bonus").starts_with("中国 +"));
  press("back");

  press("btn_change");  // before the first match the change costs nothing
  EXPECT_EQ(net().count("2069"), 1);
  EXPECT_TRUE(says("select_tip4") && has("country 1"));
  expectSameAfterNewLogin(*this);
}

TEST_F(BestWorldCupWalk, TheScoreStartsAgainWithAnotherCountry) {
  enter(2, "require('BwcLineup').choose(club, 1, {10030410})");
  EXPECT_TRUE(shows("1405"));
  // In this stage the change has to be confirmed, unlike before the first match.
  press("btn_change");
  EXPECT_TRUE(says("change_tip"));
  press("ok");
  press("country 2");
  press("xuanze");
  for (const char* player : {"player 1", "player 2", "player 3"}) press(player);
  press("btn_confirm");
  EXPECT_TRUE(shows("1000") && !shows("1405"));
}

TEST_F(BestWorldCupWalk, AMatchIsPlayedAndAnotherOneIsBoughtWhenNoneIsLeft) {
  // One match is left, so the one played below uses it up and the next press has to offer a
  // purchase.
  enter(2, "require('BwcLineup').choose(club, 1, {10030410}) club.bestWorldCup.count = 1");
  press("btn_match");
  ASSERT_TRUE(waitFor("name2"));
  tapAt({320, 200});
  step(0.5f);
  playToTheEnd();
  ASSERT_TRUE(waitFor("matches left"));
  step(0.5f);
  EXPECT_EQ(net().count("2071"), 1);
  EXPECT_EQ(text("matches left"), texts::bestWorldCup("left_count", 0));

  const int diamonds = user().teamInfo.getDiamond();
  // This press only asks; the confirmation buys one match for 50 diamonds and starts none.
  press("btn_match");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  EXPECT_EQ(text("matches left"), texts::bestWorldCup("left_count", 1));
  EXPECT_EQ(text("diamonds"), std::to_string(diamonds - 50));
  EXPECT_EQ(net().count("2070"), 2) << "the next opponent is looked for";
  expectSameAfterNewLogin(*this);
}

TEST_F(BestWorldCupWalk, AnOpenQuestionBuysNothingAfterTheGroupStageHasEnded) {
  for (const char* button : {"btn_match", "btn_change"}) {
    SCOPED_TRACE(button);
    enter(2, "require('BwcLineup').choose(club, 1, {10030410}) club.bestWorldCup.count = 0");
    // The server's own answer serves as the base, so only the countdown and later the status
    // differ from a real cup.
    Json::Value cup = onServer("ask(2067, {})");
    cup["countDown"] = 5;
    answerWith(2067, cup.toStyledString());
    press("btn_rank");
    press("back");
    startClock();
    press(button);
    // The counts start from zero with the question already open, so the check covers what the
    // confirmation sends.
    net().forget();
    cup["competeStatus"] = 3;
    answerWith(2067, cup.toStyledString());
    // The countdown of 5 seconds runs out during this step, and the cup is loaded with its new
    // status behind the open question.
    step(10);
    press("ok");
    EXPECT_TRUE(says("match_end"));
    EXPECT_EQ(net().count("2069") + net().count("2074"), 0);
    net().answer("2067", "");
  }
}

TEST_F(BestWorldCupWalk, AnAwardIsClaimedOnce) {
  enter(3);
  const int diamonds = user().teamInfo.getDiamond();
  press("btn_award");
  press("claim 1");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 20);
  EXPECT_EQ(onServer("club.bestWorldCup.claimed[1]"), true);
  press("closeBtn");
  EXPECT_EQ(text("diamonds"), std::to_string(diamonds + 20));
  press("btn_match");
  EXPECT_TRUE(says("match_end"));
  press("btn_rank");
  EXPECT_TRUE(shows(texts::worldcup2018("wp_tm_my_rank", 7)));
  // Switches to the other ranking, where the club is first instead of seventh, without another
  // request.
  press("gjpm");
  EXPECT_TRUE(shows(texts::worldcup2018("wp_tm_my_rank", 1)));
  EXPECT_EQ(net().count("2076"), 1) << "one response has both rankings";
  // The rankings are kept for the day, so they are loaded again only once the server's time has
  // moved on by 86400 seconds.
  SchedulerUtil::getInstance()->serverTime += 86400;
  stage::enterAgain();
  step(0.5f);
  EXPECT_EQ(net().count("2076"), 2) << "of one day";
  expectSameAfterNewLogin(*this);
}

TEST_F(BestWorldCupWalk, APlayedMatchIsReplayedAndTheFinalPreviewed) {
  enter(4);
  pressIn("match1", "icon");
  press("btn");
  EXPECT_EQ(net().count("1751"), 1);
  playToTheEnd();
  ASSERT_TRUE(waitFor("img_area"));
  enter(5);
  // The name of the server is part of what the preview of the final shows.
  EXPECT_TRUE(shows("安卓")) << "the server of a finalist";
  press("btn");
  EXPECT_EQ(net().count("2075"), 1);
  EXPECT_TRUE(says("title_juesai"));
}

TEST_F(BestWorldCupWalk, AfterTheCupNothingIsLoadedAndEveryButtonSaysThatItHasEnded) {
  enter(6);
  const int requestsBefore = net().count("2067");
  // Two hours pass, yet the ended cup must not ask the server again.
  SchedulerUtil::getInstance()->serverTime += 2 * 3600;
  step(2);
  for (const char* button : {"btn_rank", "btn_award", "zrgl"}) {
    press(button);
    EXPECT_TRUE(says("time_end")) << button;
    EXPECT_TRUE(isOnTop<BestWorldCupLayer>());
  }
  EXPECT_EQ(net().count("2067"), requestsBefore);
}

TEST_F(BestWorldCupWalk, ACountdownThatArrivesAtZeroLoadsTheCupOnlyOnce) {
  enter(1);
  const int requestsBefore = net().count("2067");
  // The answer has a countdown of zero from the start. Returning from the ranking loads it once,
  // and the five seconds after that must not add a request for each tick.
  answerWith(2067, R"({"timeStatus":2,"competeStatus":3,"countDown":0,"buyStatus":1})");
  const int diamonds = user().teamInfo.getDiamond();
  press("btn_rank");
  press("back");
  step(5);
  EXPECT_EQ(net().count("2067"), requestsBefore + 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds) << "a response without diamonds leaves them";
}

}  // namespace
