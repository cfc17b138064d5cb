/*
 * Walks through the points competition in its two stages, the qualification and the league,
 * against the test server. enter() puts the stage into the server's state and taps its way in from
 * the home screen. From there the tests press tabs and fixtures, and count requests by command
 * number to prove when data is loaded and when it is not. Some show the main layer directly or ask
 * the server alone, and the last one checks the rule for rank changes without a screen.
 */
#include "Base/Texts.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchMainLayer.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchPrizeRankPop.h"
#include "Scenes/Matches/PointsMatch/IntegralMatchRankLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/driver/night.h"

namespace {

struct PointsMatchWalk : CupWalk {
  // The server runs "prepare" after the month has been set, so it can add to that state or
  // override it. The space at the end of the format keeps the two scripts apart.
  void enter(int stage, const std::string& prepare = "") {
    goHome(formatted("club.month = {mode = 'integral', stage = %d} ", stage) + prepare);
    press("match001");
    scrollTo("integral", "modes");
    press("integral");
    step(0.5f);
  }
};

TEST_F(PointsMatchWalk, TheQualificationIsPreviewedAndReplayed) {
  enter(1);
  EXPECT_TRUE(shows(texts::integralMatch("jieshao_101")));
  EXPECT_FALSE(has("btn_left"));
  press("btn_right");
  EXPECT_TRUE(shows(texts::integralMatch("jieshao_102")));
  picture("points-ready.png");
  press("cansai");
  picture("points-matches.png");
  EXPECT_EQ(net().count("2143"), 1);
  drag("qualification", {0, 190});
  EXPECT_TRUE(shows("21:00"));
  // The name is read before the tap, because the page that opens next is compared with it.
  const std::string home = node("integralFixture 3")->find<TextView>("homeName")->text();
  pressIn("integralFixture 3", "view");
  EXPECT_EQ(net().count("2146"), 1);
  EXPECT_EQ(text("name1"), home);
  press("btn");
  drag("qualification", {0, -190});
  pressIn("integralFixture 1", "view");
  EXPECT_EQ(net().count("1751"), 1);
  playToTheEnd();
  ASSERT_TRUE(waitFor("qualification"));

  // The matches may have been loaded again after the replay, so the count is compared with its
  // value here and not with 1.
  const int requestsBefore = net().count("2143");
  press("zrgl");
  press("back");
  EXPECT_EQ(net().count("2143"), requestsBefore) << "the lineup changes no match";
  press("back");
  EXPECT_TRUE(has("cansai"));
  press("lookBtn");
  EXPECT_TRUE(shows("第5-8名"));
  press("qingchun_prize");
  EXPECT_EQ(net().count("2142"), 1);
}

TEST_F(PointsMatchWalk, TheClubsRowFliesOnceToItsNewRank) {
  enter(2);
  EXPECT_EQ(net().count("2141"), 0) << "its stage opens at once";
  const int rank = onServer("ask(2143, {}).rankList[1].rank").asInt();
  EXPECT_EQ(rank, 1);
  EXPECT_TRUE(shows(texts::integralMatch("rankTip1")));
  picture("points-league.png");
  press("ok");
  EXPECT_TRUE(has("flying row"));
  picture("points-flight.png");
  // Finds the label with the club's name among those of all rows and gives its height on the
  // screen, or 0 if there is none.
  const auto ownRow = [this] {
    for (Node* row : find("name"))
      if (as<TextView>(row) && as<TextView>(row)->text() == user().teamInfo.getTeamName()) return row->toWorld({}).y;
    return 0.0f;
  };
  step(1);
  step(1);
  EXPECT_FALSE(has("flying row"));
  const float place = ownRow();
  press("CheckBox_2");
  press("ok");
  step(1);
  step(1);
  press("CheckBox_3");
  step(0.5f);
  EXPECT_FALSE(has("flying row") || has("table"));
  // The first table opens for the second time: its tip must not return, and the row has to stand
  // where the flight left it.
  press("CheckBox_1");
  EXPECT_FALSE(shows(texts::integralMatch("rankTip1")));
  EXPECT_FLOAT_EQ(ownRow(), place);
}

TEST_F(PointsMatchWalk, EachTableIsLoadedAgainAfterALostResponse) {
  // With seen = 3 the tabs can be used at once, without the "ok" that the tips of the previous
  // test need.
  enter(2, "club.pointsMatch.seen = 3");
  for (const auto& [tab, command, shown] :
       {std::tuple("CheckBox_2", "2144", "medal"), {"CheckBox_3", "2145", "score"}}) {
    // Only the next request of this command is lost. Nothing is tapped during the ten seconds that
    // follow, so the table can appear only if the game asks again by itself.
    net().troubleOnce(command, TestNet::Trouble::Lost);
    press(tab);
    EXPECT_FALSE(has(shown));
    step(10);
    EXPECT_TRUE(has(shown)) << tab;
  }
}

TEST_F(PointsMatchWalk, TheScheduleIsTurnedRoundByRound) {
  enter(2, "club.pointsMatch.seen = 3");
  press("CheckBox_3");
  picture("points-schedule.png");
  EXPECT_EQ(text("turnsLa"), "第4轮");
  pressIn("integralFixture 1", "view");
  EXPECT_EQ(text("matchName"), "联赛第4轮");
  press("btn");
  tap("leftBtn");
  step(0.3f);
  // After 0.3 seconds the page is still turning, and the opposite button is locked meanwhile.
  EXPECT_FALSE(canTap("rightBtn"));
  step(2);
  EXPECT_EQ(text("turnsLa"), "第3轮");
  EXPECT_TRUE(has("integralFixture 2"));
  pressIn("integralFixture 2", "view");
  EXPECT_EQ(net().count("1751"), 1);
  playToTheEnd();
  ASSERT_TRUE(waitFor("turnsLa"));
  EXPECT_EQ(text("turnsLa"), "第3轮");
  // Two turns back from round 3 lead to round 1, which has no round before it.
  for (int turns = 0; turns < 2; ++turns) pressAndWait("leftBtn", 2);
  EXPECT_FALSE(canTap("leftBtn"));
}

TEST_F(PointsMatchWalk, TheEveningsResultsAppearWithoutATap) {
  setTime("2026-03-04 20:50:00");
  enter(2, "club.pointsMatch.seen = 3");
  press("CheckBox_3");
  EXPECT_EQ(text("score"), "21:00");
  leapTo(*this, "2026-03-04 21:01:20");
  EXPECT_NE(text("score"), "21:00");
  pressAndWait("leftBtn", 2);
  leapTo(*this, "2026-03-04 21:16:20");
  // The total covers the opening of the tab, the turn to the left and both leaps of the clock.
  EXPECT_EQ(net().count("2145"), 3);
  EXPECT_EQ(text("turnsLa"), "第3轮") << "the chosen round stays";
}

TEST_F(PointsMatchWalk, TheEndOfTheLeagueBringsThePrizesOfBothTablesByMail) {
  // Only the last pair, stage 2 with state 1, is a club in the league. The other two prove that a
  // rank in the tables alone brings no mail.
  for (const auto& [stage, state] : {std::pair(2, 2), {1, 1}, {2, 1}}) {
    SCOPED_TRACE(formatted("stage %d, state %d", stage, state));
    setTime("2026-03-30 22:00:00");  // after the last round
    playAs(Account::Veteran,
           formatted("club.month = {mode = 'integral', stage = %d} club.pointsMatch.state = %d", stage, state));
    // Works out the prizes from the tables while the last evening still lasts. "rank" holds the
    // club's rank in both tables, and band.type picks the one that counts. maxRank is the better
    // end of a band: with maxRank 2 and minRank 4, the ranks 2, 3 and 4 win.
    const Json::Value promised = onServer(R"((function()
      local won, rank = {}, {find(ask(2143, {}).rankList, {uid = club.uid}).rank,
                             find(ask(2144, {}).rankList, {uid = club.uid}).otherRank}
      for _, band in ipairs(ask(2142, {}).awardList) do
        local isWon = band.maxRank <= rank[band.type] and rank[band.type] <= band.minRank
        for _, one in ipairs(isWon and band.propList or {}) do won[#won + 1] = one end
      end
      return won
    end)())");
    const bool isInLeague = stage == 2 && state == 1;
    // From 22:00 to midnight, in seconds.
    if (isInLeague) EXPECT_EQ(onServer("ask(2141, {}).countDown"), 2 * 60 * 60);
    setTime("2026-03-31 09:00:00");
    // In Lua "and" gives its second operand, so the request 1039 runs first and the goods of the
    // mail are the result. Without a mail that is nil, which arrives here as a null value.
    EXPECT_EQ(onServer("ask(1039, {}) and club.mailGoods[2142]"), isInLeague ? promised : Json::Value());
    EXPECT_EQ(promised.size(), 6u);
  }
}

TEST_F(PointsMatchWalk, TheMatchesAreOnlyShownOnceTheyAreLoaded) {
  enter(1);
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::NoConnection, TestNet::Trouble::Lost}) {
    net().troubleOnce("2143", trouble);
    press("cansai");
    EXPECT_FALSE(has("qualification"));
  }
  press("cansai");
  EXPECT_TRUE(has("integralFixture 1"));
}

TEST_F(PointsMatchWalk, AClubThatMissedTheLeagueSeesItsQualificationAtOnce) {
  IntegralMatchVo known;
  known.setCurStage(2), known.setOpenStatus(2);
  show(make<IntegralMatchMainLayer>(known));
  step(0.5f);
  EXPECT_TRUE(has("integralFixture 1"));
  EXPECT_EQ(net().count("2143"), 1);
  press("back");
  EXPECT_TRUE(shows(texts::integralMatch("jieshao_101")));
}

TEST_F(PointsMatchWalk, AClubThatMayNotTakePartSeesWhy) {
  enter(1, "club.pointsMatch.state = 0");
  press("cansai");
  EXPECT_TRUE(shows(texts::integralMatch("noSeniority")));
  EXPECT_EQ(net().count("2143"), 0);
}

TEST_F(PointsMatchWalk, TheEndOfAStageLoadsItsStatusOnceAndThenFromTimeToTime) {
  SchedulerUtil::getInstance()->start();
  answerWith(2141, R"({"status":1,"countDown":5,"showStatus":1})");
  show(make<IntegralMatchMainLayer>(IntegralMatchVo()));
  step(0.5f);
  EXPECT_EQ(net().count("2141"), 1);
  // The first response has been used by now, so this one answers the request sent when the five
  // seconds are over. Its countDown of 0 must not cause a request each second: four more seconds
  // bring none, and the third comes within the next eight.
  answerWith(2141, R"({"status":1,"countDown":0,"showStatus":1})");
  const auto wait = [this](int seconds) {
    while (seconds--) step(1);
  };
  wait(7);
  EXPECT_EQ(net().count("2141"), 2);
  wait(4);
  EXPECT_EQ(net().count("2141"), 2);
  wait(8);
  EXPECT_EQ(net().count("2141"), 3);
}

TEST(PointsMatchRules, ARankChangeIsAnimatedOnlyIfItIsNewAndWithinTheTable) {
  using Layer = IntegralMatchRankLayer;
  const auto moveOf = [](int rank, int last, bool seen) {
    std::vector<Layer::Line> lines;
    for (int place = 1; place <= 5; ++place)
      lines.push_back({.rank = place, .lastRank = place, .uid = std::to_string(place)});
    // The club takes the line of its rank, limited to the five that exist: rank 9 is written into
    // the last line but stays 9.
    Layer::Line& own = lines[static_cast<size_t>(std::clamp(rank, 1, 5) - 1)];
    own.uid = "own", own.rank = rank, own.lastRank = last, own.seen = seen;
    return Layer::moveOf(lines, "own");
  };
  EXPECT_EQ(moveOf(2, 5, false), (Layer::Move{5, 2}));
  EXPECT_EQ(moveOf(5, 1, false), (Layer::Move{1, 5}));
  // In turn: already seen, rank unchanged, last rank below the table, no last rank, and new rank
  // below the table.
  for (const auto& [rank, last, seen] :
       {std::tuple(2, 5, true), {2, 2, false}, {2, 6, false}, {2, 0, false}, {9, 2, false}})
    EXPECT_FALSE(moveOf(rank, last, seen)) << rank << last;
}

}  // namespace
