/*
 * Tests the ladder from the walk through the hub down to its arithmetic. The Ladder tests open the
 * page with a prepared club and look at what happens when replies are refused, late, lost or
 * incomplete, above all to the count of matches left and to the diamonds. The last two tests need
 * no screen: one checks the grid chosen for the chart of a match log, the other how matches are
 * regained as seconds pass. Server state is changed by short scripts, so it must be set before the
 * request that is meant to see it.
 */
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Leagues/Ladder/LadderPage.h"
#include "Scenes/Leagues/Ladder/MatchesLadderLayer.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class Ladder : public ModeTest {
 protected:
  void walkIn(const std::string& prepare = "") {
    openHome();
    onServer("club.ladder.over = false " + prepare);
    // The level at which a later test expects the ladder to be open.
    user().teamInfo.setLevel(60);
    press("match001");
    scrollTo("ladder", "modes");
    press("ladder");
  }
};

// Only the number of matches matters to the callers, so the entries are left blank.
LadderMatchLogVo logOf(int type, int least, int most, int matches) {
  LadderMatchLogVo log;
  log.setType(type);
  log.setMinScore(least);
  log.setMaxScore(most);
  for (int i = 0; i < matches; ++i) log.matchListDic.set(i, make<LadderMatchListVo>());
  return log;
}

TEST_F(Ladder, AMatchIsFoundAndPlayedAndAnotherOneIsBought) {
  walkIn();
  EXPECT_EQ(text("count"), "剩余次数 7/10");
  press("pp");
  // No opponent has been found yet, so this tap must not start anything; the same tap does so
  // further down.
  tapAt({320, 200});  // too early to start the match
  ASSERT_TRUE(waitFor("name2"));
  EXPECT_EQ(net().count("1643"), 0);
  EXPECT_TRUE(shows("1484"));
  picture("ladder-match-up.png");
  tapAt({320, 200});
  watchMatchAndLeave("count");
  EXPECT_EQ(net().count("1643"), 1);
  EXPECT_EQ(net().count("1639"), 2);
  EXPECT_EQ(text("count"), "剩余次数 6/10");

  const int diamonds = user().teamInfo.getDiamond();
  press("add");
  press("ok");
  EXPECT_EQ(text("count"), "剩余次数 7/10");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
}

TEST_F(Ladder, AClubThatWasBelowItsLevelPlaysItOnceItHasReachedThat) {
  constexpr int kOpen = 1, kOver = 2;
  // The cases run on one server in this order. Reaching level 60 opens the ladder within the same
  // month, April, in which it was over at level 59.
  for (const auto& [month, level, status] :
       {std::tuple(3, 46, kOver), {4, 59, kOver}, {4, 60, kOpen}, {5, 60, kOpen}}) {
    setTime(formatted("2026-%02d-13 10:00:00", month));
    onServer(formatted("club.level = %d", level));
    EXPECT_EQ(onServer("ask(1639).activiytStatus"), status) << level << " in month " << month;
  }
}

TEST_F(Ladder, AMatchStartsFiveSecondsAfterTheOpponentIsFoundButNotAfterARefusal) {
  walkIn();
  net().trouble("1642", TestNet::Trouble::Refused);
  press("pp");
  // Eight seconds, well beyond the five after which a match would start by itself.
  for (int i = 0; i < 80; ++i) step(0.1f);
  EXPECT_EQ(net().count("1643"), 0);
  net().trouble("1642", TestNet::Trouble::None);
  press("pp");
  ASSERT_TRUE(waitFor("timer"));
  // After 4.5 seconds half a second is left, which the timer rounds up to 1. One more second
  // passes the five and starts the match.
  for (int i = 0; i < 45; ++i) step(0.1f);
  EXPECT_EQ(text("timer"), "1");
  for (int i = 0; i < 10; ++i) step(0.1f);
  EXPECT_EQ(net().count("1643"), 1);
}

TEST_F(Ladder, AMatchIsOfferedForDiamondsWhileOneCanBeBought) {
  walkIn("club.ladder.count = 0 club.ladder.bought = 4");
  const int diamonds = user().teamInfo.getDiamond();
  // The reply raises the purchases to five but gives no match and no balance. The diamonds stay as
  // they were, since the client does not subtract the price itself, and the next press offers no
  // purchase any more.
  net().answer("1644", R"({"code":200,"data":{"matchCount":0,"buyCount":5}})");
  press("pp");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds) << "the response has no diamonds";
  press("pp");
  EXPECT_TRUE(shows("请等待恢复"));
  EXPECT_EQ(net().count("1642"), 0);
}

TEST_F(Ladder, MatchesAreRegainedOverTimeEvenIfTheirCountCannotBeLoaded) {
  walkIn("club.ladder.count = 0");
  press("btn_text_ttsc");
  // Set while the shop is open, so that the reload on the way back to the ladder is the one that
  // fails.
  net().trouble("1639", TestNet::Trouble::Refused);
  press("back");
  // Two days are more than the ten hours needed from 0 to 10, and the count must stop at 10.
  SchedulerUtil::getInstance()->serverTime += 2 * 86400;
  step(2);
  EXPECT_EQ(text("count"), "剩余次数 10/10");
}

TEST_F(Ladder, ABoughtMatchCountsEvenIfTheResponseHasNoCount) {
  walkIn("club.ladder.count = 0");
  // With an empty reply the page adds the bought match by itself. The next press then searches for
  // an opponent instead of offering another purchase.
  answerWith(1644, "{}");
  press("pp");
  press("ok");
  EXPECT_EQ(text("count"), "剩余次数 1/10");
  press("pp");
  EXPECT_EQ(net().count("1644"), 1);
  EXPECT_FALSE(has("ok"));
}

TEST_F(Ladder, LeavingBeforeTheResponseStillBooksABoughtMatch) {
  walkIn();
  const int diamonds = user().teamInfo.getDiamond();
  press("add");
  // Held only after the dialog is open, so just the reply to the purchase is delayed until the
  // player has left.
  net().hold();
  press("ok");
  back();
  step(1);
  net().release();
  step(1);
  EXPECT_EQ(text("count"), "剩余次数 8/10");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
}

TEST_F(Ladder, APurchaseWhoseResponseWasLostIsShownOnceTheNetworkIsBack) {
  walkIn();
  net().forget();
  const int diamonds = user().teamInfo.getDiamond();
  const auto goHome = [this] {
    LayerController::getInstance()->jumpToMainLayerByTag(tab::kHome);
    step(1);
  };
  press("add");
  // The purchase is booked on the server and only its response gets lost, which is why the 50
  // diamonds are missing once the balance is loaded again.
  net().troubleOnce("1644", TestNet::Trouble::Lost);
  net().trouble("", TestNet::Trouble::NoConnection);  // the screen's own reload fails as well
  press("ok");
  goHome();
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);
  net().trouble("", TestNet::Trouble::None);
  step(5);
  // Taken after the network has been back for five seconds. By then the balance has been caught up
  // with, and further visits must not ask for it again.
  const int requestsBefore = net().count("1001");
  for (int visits = 0; visits < 3; ++visits) {
    press("match001");
    goHome();
    EXPECT_EQ(net().count("1001"), requestsBefore);
    EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  }
  expectSameAfterNewLogin(*this);
}

TEST_F(Ladder, TheResultReplacesTheMatchesWhenTheSeasonEnds) {
  walkIn();
  SchedulerUtil::getInstance()->start();
  // Changes the season on the server, then fixes the reply to 1639: the server's own answer with
  // another remaining time merged in.
  const auto tell = [this](bool over, int left) {
    onServer(formatted("club.ladder.over = %s", over ? "true" : "false"));
    answerWith(1639, onServer(formatted("merge(ask(1639, {}), {remainingTime = %d})", left)).toStyledString());
  };
  press("btn_text_ttsc");
  tell(false, 5);
  press("back");
  // The time runs out, but the server does not yet call the season over. The page has to keep the
  // matches and go on asking, and it must send no purchase meanwhile.
  tell(false, 0);
  step(8);
  EXPECT_TRUE(has("pp"));
  press("add");
  press("ok");
  EXPECT_EQ(net().count("1644"), 0) << "the match would belong to a season that is over";
  tell(true, 60);
  step(5);
  EXPECT_TRUE(has("phb") && !has("pp"));
}

TEST_F(Ladder, TheHistoriesOfMatchesFormARing) {
  walkIn("club.ladder.grading = {1000, 900, 800, 700}");
  EXPECT_EQ(node("lose")->find<TextView>("num")->text(), "2");
  drag("pageview", {300, 0});
  step(1);
  // Dragging to the right on the first page leads to the last one, index 2, instead of stopping at
  // the edge.
  EXPECT_EQ(node<PageView>("pageview")->current(), 2);
  EXPECT_EQ(node("lose")->find<TextView>("num")->text(), "3");
}

TEST_F(Ladder, TheRankingStaysLoadedBeneathTheAwardsAndTheShopSells) {
  walkIn();
  press("ranks");
  EXPECT_EQ(text("rankNum"), "60");
  press("awardBtn");
  EXPECT_TRUE(shows("第4-10名"));
  press("back");
  // Closing the awards returns to the ranking beneath, which must not load again.
  EXPECT_EQ(net().count("1640"), 1);
  press("closeBtn");
  press("btn_text_ttsc");
  press("buy 115001");
  EXPECT_EQ(text("balance"), "天梯声望：340");
  EXPECT_TRUE(shows("今日限购 1/1"));
}

TEST_F(Ladder, AHastySecondTapBuysNothing) {
  walkIn();
  press("btn_text_ttsc");
  // Measured once before the first tap, so that the second tap lands on the same spot whatever the
  // purchase has changed by then.
  const Vec place = seen::area(*node("buy 115002")).middle();
  tapAt(place);
  step(0.2f);
  tapAt(place);
  step(1);
  EXPECT_TRUE(shows("今日限购 1/3"));
  EXPECT_EQ(net().count("1034"), 1);
  press("buy 115002");
  EXPECT_EQ(net().count("1034"), 2);
}

TEST_F(Ladder, ThePlayersTierIsMarkedBetweenTheGridLines) {
  const auto tier = make<LadderRankListVo>();
  tier->setTopScore(1251);
  tier->setLastScore(1400);
  Dictionary<LadderRankListVo> tiers;
  tiers.set(0, tier);
  LadderPage* page = show(make<LadderPage>());
  page->setConfigData(logOf(1, 1000, 1450, 0));
  page->setLevelData(1300, tiers);
  // The tier starts at 1251 and its line is marked 1250. Its end at 1400 is already a grid line,
  // 800 + 3 * 200, so the number may appear only once.
  EXPECT_EQ(find("1250").size(), 1u);
  EXPECT_EQ(find("1400").size(), 1u) << "a grid line is not marked again";
  EXPECT_FLOAT_EQ(node("level2")->scaleY(), 0.5f);
  EXPECT_FLOAT_EQ(node("level2")->position().y, 317.1875f);
  EXPECT_FALSE(has("level1"));
}

TEST(LadderGrid, TheGridOfTheChartFitsTheMatchLog) {
  const struct {
    int type, least, most, matches;
    // The span of the scores sets the score step: 1000 still gives 200, 1001 gives 500 and 2001
    // gives 1000. The match step depends on the type as well: 11 matches of type 1 give 1, but 9
    // of type 2 give 2. An unfamiliar type, a huge span or a minimum above the maximum gives no
    // chart.
    std::vector<int> grid;  // match step, score step, rows, base; empty: no chart
  } cases[] = {{1, 1000, 1450, 11, {1, 200, 6, 800}},
               {1, 1050, 2050, 21, {2, 200, 8, 1000}},
               {2, 1050, 2051, 9, {2, 500, 5, 1000}},
               {1, 1500, 3501, 12, {2, 1000, 5, 1000}},
               {1, 150, 420, 1, {1, 200, 4, 200}},
               {1, 0, 0, 0, {1, 200, 1, 200}},
               {3, 1000, 1450, 5, {}},
               {1, 0, 2000000000, 5, {}},
               {1, 5000, 0, 5, {}}};
  for (const auto& one : cases) {
    const auto grid = LadderGrid::of(logOf(one.type, one.least, one.most, one.matches));
    const auto found =
        grid ? std::vector{grid->matchStep, grid->scoreStep, grid->rows, grid->base} : std::vector<int>();
    EXPECT_EQ(found, one.grid) << one.least << " to " << one.most;
  }
}

TEST(LadderMatches, MatchesAreRegainedHourlyDuringTheRegularPhase) {
  const struct {
    // The seconds count down to the next match, and each further missing one adds an hour. With 7
    // matches and 600 seconds, 600 + 2 * 3600 = 7800 remain. After 4800 seconds the result is 7800
    // - 4799 = 3001, two matches are back and the next is 3000 seconds away. The result is -1 when
    // nothing can be regained, that is at 10 matches or in phase 1, and it falls below zero when
    // more time has passed than was needed.
    int phase, count, seconds, untilFull, countAfter, secondsAfter, passed = 1;
  } cases[] = {{2, 9, 1800, 1800, 9, 1799},
               {2, 7, 10, 7210, 7, 9},
               {2, 9, 0, 0, 10, 3599},
               {2, 10, 5, -1, 10, 3599},
               {1, 3, 0, -1, 3, 3599},
               {2, 7, 600, 3001, 9, 3000, 3600 + 1200},
               {2, 7, 600, -24599, 10, 0, 9 * 3600}};  // a night
  for (const auto& one : cases) {
    LadderMainInfo info;
    info.setMatchStatus(one.phase);
    info.setMatchCount(one.count);
    info.setCountTime(one.seconds);
    EXPECT_EQ(info.regain(one.passed), one.untilFull);
    EXPECT_EQ(info.getMatchCount(), one.countAfter);
    EXPECT_EQ(info.getCountTime(), one.secondsAfter);
  }
}

}  // namespace
