/*
 * Tests the summit competition, from the hub with its cups to the schedule, the table, the prizes,
 * the cheering and the paid adjustments. The `SummitWalk` tests press their way through the
 * screens and compare them with the requests sent; where a special state is needed, `serve` fixes
 * the data of one command before the page that asks for it opens. Results depend on the time, so
 * some tests move the client's clock, the server's or both. The `SummitRules` tests check
 * conversions, prices and shares without opening a page.
 */
#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Leagues/Summit/SummitAdjustSurePop.h"
#include "Scenes/Leagues/Summit/SummitCheerPop.h"
#include "Scenes/Leagues/Summit/SummitFixture.h"
#include "Scenes/Leagues/Summit/SummitMatchLayer.h"
#include "Scenes/Leagues/Summit/SummitRankLayer.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"

namespace {

// Far enough away that a match is over or still to come whatever the clock of the test says.
constexpr const char *kLongAgo = "2020-1-1 20:00:00", *kFarAhead = "2090-1-1 20:00:00";

struct SummitWalk : ModeTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Veteran, prepare);
    user().setHelpStep(100);
    showHome();
    press("match001");
    scrollTo("summit", "modes");
    press("summit");
    step(0.5f);
  }
  // Wraps the data in a successful answer, so a test writes only the payload. An answer with an
  // error code has to be set on `net()` directly.
  void serve(const char* command, const std::string& data) {
    net().answer(command, R"({"code":200,"data":)" + data + "}");
  }
  void showHub() {
    show(make<SummitMatchLayer>());
    step(1);
  }
  // A row of the wheel is 44 high, and the wheel settles on the nearest one: 0.8 rows reach the
  // next group, while -0.3 falls back to the same group.
  void turnWheel(float rows) {
    drag("group wheel", {0, 44 * rows});
    step(1);
  }
  // Level and group of the last request with this command, which tell what the screen asked for
  // rather than what it shows.
  std::pair<int, int> sentStage(const char* command) {
    return {integer(net().last(command), "level"), integer(net().last(command), "group")};
  }
  const std::vector<Fixture>& fixtures() { return node<FixtureList>("fixtures")->fixtures(); }
  const std::string& pictureOf(const char* name) { return node<ImageView>(name)->pictureName(); }
  // Touches a point close to the left edge, outside the pop-ups, which closes the one that is
  // open.
  void tapBeside() {
    tapAt({8, 480});
    step();
  }
};

TEST_F(SummitWalk, ThePlayerPreviewsHisMatchAndCheersForOneSide) {
  enter("club.bag[410001] = 5");
  EXPECT_EQ(TipUtil::getInstance()->getSummitTip(), 0);
  EXPECT_TRUE(node("own level")->isBelow(node("cup 2")));
  EXPECT_TRUE(has("versus") && !has("result"));
  // Remembered from the hub, since the preview has to name the same home club.
  const std::string home = text("zhuName") + "_" + text("zhuSid");
  press("view");
  EXPECT_EQ(text("matchName"), "第13赛季 A组 第9轮");
  EXPECT_EQ(text("name1"), home);
  press("btn");

  press("cheer");
  EXPECT_EQ(text("props left"), "5");
  EXPECT_EQ(node("cost")->color(), colors::red) << "the last props";
  // Keeps the first cheer unanswered while the other button is touched. That touch goes straight
  // to the widget, and it must not lead to a second request.
  net().hold();
  tap("cheerBtn2");
  node<Widget>("cheerBtn1")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(std::pair(net().count("2231"), integer(net().last("2231"), "cheerStatus")), std::pair(1, 2));
  EXPECT_TRUE(shows(texts::match("summit_cheerOk")));
  EXPECT_TRUE(node("chooseSp")->isBelow(node("cheerBtn2")));
  EXPECT_EQ(find("chooseSp").size(), 1u);
  // The three shares of support add up to 100.
  EXPECT_TRUE(shows("56%") && shows("32%") && shows("12%"));
  EXPECT_FALSE(has("cost") || has("props left") || canTap("cheerBtn1"));
  tapBeside();
  EXPECT_FALSE(has("content1"));

  // Takes back the cheer on the server only, so the player may choose again. The props spent
  // before are still gone, and the client refuses without sending another 2231.
  onServer("club.summit.cheer = 0");
  press("cheer");
  press("cheerBtn1");
  EXPECT_TRUE(shows(texts::reinforce("notEnoughProperty")));
  EXPECT_EQ(net().count("2231"), 1);
}

TEST_F(SummitWalk, CheeringIsBlockedUntilItsPriceIsLoaded) {
  enter();
  net().trouble("2230", TestNet::Trouble::Refused);
  press("cheer");
  EXPECT_FALSE(canTap("cheerBtn1"));
  // Long enough for the price to be requested again, which must not unlock the buttons while it
  // keeps failing.
  step(15);  // refused again
  EXPECT_FALSE(canTap("cheerBtn1"));
  net().trouble("2230", TestNet::Trouble::None);
  // Closing and opening the pop-up loads the price anew, now with success.
  tapBeside();
  press("cheer");
  EXPECT_TRUE(has("cost") && canTap("cheerBtn1"));
}

TEST_F(SummitWalk, TheOpenPageShowsTheResultOnceItsMatchIsPlayed) {
  enter();
  EXPECT_TRUE(has("versus"));
  press("next cup");
  net().forget();
  // A week ahead, so the match on the open page has been played.
  SchedulerUtil::getInstance()->serverTime += 7 * 86400;
  step(5);
  // The page reloads once when the match is over; further requests during the five seconds would
  // mean that it keeps asking.
  EXPECT_EQ(net().count("2220"), 1);
  EXPECT_TRUE(has("result"));
  press("cup 3");
  EXPECT_EQ(sent("2229", "level"), "3") << "the level that he has turned to stays in front";
}

TEST_F(SummitWalk, AnOpenScheduleShowsTheResultsOfTheEvening) {
  enter();
  press("cup 2");
  ASSERT_FALSE(has("replay"));
  const int requestsBefore = net().count("2229");
  setTime("2026-03-04 20:05:00");
  // Ten hours and 300 seconds bring the client's clock to 20:05 as well. Both clocks have to
  // agree, because the client decides when to ask and the server whether there are results.
  SchedulerUtil::getInstance()->serverTime += 10 * 3600 + 300;
  step(3);
  // One reload is enough for the whole evening's list.
  EXPECT_EQ(net().count("2229"), requestsBefore + 1);
  EXPECT_TRUE(has("replay"));
  for (const Fixture& match : fixtures()) EXPECT_GT(match.matchId, 0);
}

TEST_F(SummitWalk, TheFirstAdjustmentIsFreeAndLaterOnesCostDiamonds) {
  // Enough for exactly one paid adjustment at a price of 50.
  enter("club.diamond = 50");
  press("adjust");
  // Looks the button up anew on each call, so it does not hold on to a node that an adjustment may
  // have replaced.
  const auto change = [this] {
    tap(node("buff 2")->find("change"));
    step(0.2f);
  };
  EXPECT_NE(text("buff 2").find("雨战专家"), std::string::npos);
  change();
  EXPECT_TRUE(has("freeTip") && !has("price"));
  press("sureBtn");
  EXPECT_EQ(integer(net().last("2224"), "buffNo"), 2);
  EXPECT_NE(text("buff 2").find("开场闪击"), std::string::npos);
  EXPECT_EQ(text("newState"), "出色");
  EXPECT_EQ(text("nextPerformance"), "出色");

  // A request that fails must cost nothing, so the 50 diamonds are still there for the next try.
  net().trouble("2224", TestNet::Trouble::NoConnection);
  change();
  press("sureBtn");
  EXPECT_EQ(user().teamInfo.getDiamond(), 50);
  net().trouble("2224", TestNet::Trouble::None);
  change();
  EXPECT_EQ(text("price"), "50");
  press("sureBtn");
  // Client and server each keep the amount, and both have to arrive at 0.
  EXPECT_EQ(user().teamInfo.getDiamond(), 0);
  EXPECT_EQ(onServer("club.diamond").asInt(), 0);

  change();
  press("sureBtn");
  // The free adjustment, the failed one and the paid one make three. The last attempt is stopped
  // for want of diamonds before anything is sent.
  EXPECT_EQ(net().count("2224"), 3);
  press("cancel");
  press("cancelBtn");
  press("sureBtn");
  EXPECT_FALSE(has("ListView"));
}

TEST_F(SummitWalk, TheScheduleTheTableAndTheReplayAgree) {
  enter();
  press("cup 2");
  EXPECT_EQ(sentStage("2229"), std::pair(2, 1));
  EXPECT_FALSE(has("replay"));
  // A copy, because the list behind `fixtures()` changes when another week or group is shown.
  const Fixture today = fixtures().at(0);
  EXPECT_TRUE(today.own && !fixtures().at(1).own);
  pressIn("row 1", "preview");
  EXPECT_EQ(integer(net().last("2226"), "matchId"), today.id);
  EXPECT_EQ(text("name2"), today.away.name);
  press("btn");

  press("week 7");
  press("groups");
  turnWheel(0.8f);
  EXPECT_EQ(text("group title"), "B组");
  const Fixture played = fixtures().at(0);
  // Level 2, group 2, week 7 and season 13 are what a replay or a later visit needs to find this
  // match again.
  EXPECT_EQ(played.stage, (Fixture::Stage{6, 2, 2, 7, 13}));
  turnWheel(-0.3f);
  // Opening the schedule and two turns of the wheel make three, so choosing week 7 sent nothing.
  EXPECT_EQ(net().count("2229"), 3) << "the wheel sends a request even if it settles on the same group";
  tap(node("row 1")->find("replay"));
  EXPECT_EQ(MatchUtil::getInstance()->getMatchType(), 6);
  EXPECT_EQ(integer(net().last("1751"), "matchId"), played.matchId);
  watchMatchAndLeave("group title");
  // The replay has to show the same opponent and score as the row it was started from.
  const MatchModel& match = *MatchCommon::getInstance()->model();
  EXPECT_EQ(std::tuple(match.away.uid, match.home.score, match.away.score),
            std::tuple(played.away.uid, played.home.score, played.away.score));
  // Leaving the replay returns to week 7, not to the current week.
  EXPECT_EQ(fixtures().at(0).stage.week, 7);

  press("ranking");
  // The table takes over the level and group that the schedule has been turned to.
  EXPECT_EQ(sentStage("2228"), std::pair(2, 2));
  EXPECT_TRUE(shows(played.home.name));
  press("dfry");
  EXPECT_TRUE(has("seasons") && !has("no seasons"));
  tapBeside();
  // A number in place of the list has to be read as an empty list.
  serve("2227", R"({"rankList":0})");
  press("dfry");
  EXPECT_TRUE(has("no seasons"));
}

TEST_F(SummitWalk, ThePlayerViewsThePrizesAndSavesHisLineup) {
  enter();
  press("prizes");
  EXPECT_TRUE(shows("x1500") && shows("第4名"));
  press("summit_prizeTitle3");
  EXPECT_TRUE(shows("x500") && !shows("x1500"));
  // The titles switch between prizes that one request has brought.
  EXPECT_EQ(net().count("2225"), 1);
  press("back");
  // Returning to the hub loads it again.
  EXPECT_EQ(net().count("2220"), 2);

  press("zrgl");
  net().trouble("2222", TestNet::Trouble::Refused);
  press("bczr");
  // A refused save keeps the lineup as it is on screen; it is loaded again only after a save that
  // succeeded.
  EXPECT_EQ(net().count("2221"), 1);
  net().trouble("2222", TestNet::Trouble::None);
  press("bczr");
  EXPECT_TRUE(shows("保存成功"));
  EXPECT_EQ(net().count("2221"), 2);
}

TEST_F(SummitWalk, OnlyTheCupInFrontOpensItsSchedule) {
  // Puts cup 3 in front, so that cup 1 stands at the side and a touch on it must not open its
  // schedule.
  enter("club.summit.level = 3 club.summit.group = 4");
  tapAt(node("cup 1")->toWorld(node("cup 1")->size().middle()) + Vec{30, -50});
  step(1);
  EXPECT_EQ(net().count("2229"), 0);
  // The cups form a ring: the one after cup 3 is cup 1.
  press("next cup");
  press("cup 1");
  // A cup of another level opens at group 1, while the player's own cup opens at his own group, 4
  // in this test.
  EXPECT_EQ(sentStage("2229"), std::pair(1, 1));
  press("back");
  step(0.5f);
  // Two taps in a row, so the second one comes while the schedule is opening. A single back has to
  // lead to the hub afterwards.
  tap("cup 3");
  tap("cup 3");
  step(0.5f);
  EXPECT_EQ(sentStage("2229"), std::pair(3, 4));
  press("back");
  EXPECT_TRUE(has("cheer")) << "the second tap has opened nothing";
}

TEST_F(SummitWalk, ANewClubEntersInTheSeasonAfterItHasReachedTheHighestLeague) {
  playAs(Account::Newcomer, "club.league.level = 1");
  // Level 0 means that the club takes no part yet, even though it is already in the highest
  // league.
  EXPECT_EQ(onServer("ask(2220).level"), 0);
  setTime("2026-03-14 10:00:00");
  EXPECT_EQ(onServer("ask(2220).level"), 3);
  // The answer of 2220 serves as the parameters of 2228, so the table of the club's own level and
  // group is searched for it.
  EXPECT_TRUE(onServer("find(ask(2228, ask(2220)).rankList, {uid = club.uid}) ~= nil").asBool());
  EXPECT_TRUE(onServer("club.mailGoods[2225] == nil").asBool()) << "no prize for the season that it has missed";
}

TEST_F(SummitWalk, TheHubShowsThePlayersStateInTheSummit) {
  // Status 2 means no match at all, whatever its time. A club of level 0 gets neither an own level
  // nor the lineup button, but may still view the match.
  const struct {
    int level, status;
    const char *time, *title, *shown, *hidden;
  } cases[] = {{2, 2, kLongAgo, "summit_title2.png", "暂无比赛", "matchBox"},
               {2, 1, kFarAhead, "summit_title2.png", "versus", "result"},
               {2, 0, kLongAgo, "summit_title2.png", "result", "versus"},
               {0, 0, kFarAhead, "summit_title8.png", "view", "adjust"}};
  for (const auto& [level, status, time, title, shown, hidden] : cases) {
    SCOPED_TRACE(shown);
    serve("2220",
          formatted(R"({"level":%d,"matchInfo":{"matchStatus":%d,"time":"%s","level":1}})", level, status, time));
    showHub();
    EXPECT_EQ(pictureOf("box title"), title);
    EXPECT_TRUE(has(shown) && !has(hidden));
    EXPECT_EQ(has("zrgl"), level != 0);
    EXPECT_EQ(has("own level"), level != 0);
  }
}

TEST_F(SummitWalk, AfterTheMatchThePlayerSeesWhetherHeCheeredForTheWinner) {
  // Choice 1 stands for the home side, 2 for the visitors, 3 for a draw and 0 for none. Verdict 1
  // is a right guess, 2 a wrong one and 3 no guess; a draw foreseen has its own verdict 4.
  const struct {
    int home, visitors, choice, verdict;
  } cases[] = {{2, 1, 1, 1}, {2, 1, 3, 2}, {0, 2, 0, 3}, {0, 2, 2, 1}, {1, 1, 2, 2}, {1, 1, 3, 4}};
  showHub();
  for (const auto& [home, visitors, choice, verdict] : cases) {
    SCOPED_TRACE(formatted("%d:%d %d", home, visitors, choice));
    serve("2230", formatted(R"({"cheerType":%d,"matchVo":{"homeScore":%d,"visitScore":%d,"time":"%s","homeName":"H",
        "visitName":"V","visitChannel":101,"visitSid":7}})",
                            choice, home, visitors, kLongAgo));
    press("cheer");
    EXPECT_EQ(text("Label_6"), texts::match(formatted("summit_cheerReslut%d", verdict)));
    // Only the winner is named, and after a draw both are. The visitors' channel 101 and server 7
    // turn their name into V_A7.
    EXPECT_EQ(std::pair(has("H"), has("V_A7")), std::pair(home >= visitors, home <= visitors));
    EXPECT_EQ(text("Label_73") == texts::match("summit_cheertitle"), home == visitors);
    tapBeside();
  }
  serve("2230", R"({"matchVo":{"matchStatus":2}})");
  press("cheer");
  EXPECT_EQ(text("content2"), texts::match("summit_zw"));
}

TEST_F(SummitWalk, ARefusedAdjustmentShowsTheFirstReasonThatApplies) {
  // The reasons are tested in order: a match that is over comes before having no adjustments left,
  // as the first row would fit both, and the closed status comes last.
  const struct {
    const char* time;
    int left;
    const char* key;
  } cases[] = {{kLongAgo, 0, "summit_end"}, {kFarAhead, 0, "summit_adjustTip"}, {kFarAhead, 1, "summit_adjustTip2"}};
  showHub();
  for (const auto& [time, left, key] : cases) {
    serve("2223", formatted(R"({"num":%d,"adjustStatus":0,"matchInfo":{"matchStatus":2,"time":"%s"},
        "buffList":[{"type":1,"buffId":3},{"type":2,"buffId":777},{"type":1,"buffId":6}]})",
                            left, time));
    press("adjust");
    EXPECT_EQ(find("change").size(), 1u);
    EXPECT_TRUE(shows("点球大师"));
    press("change");
    EXPECT_TRUE(shows(texts::match(key)) && !has("cancelBtn")) << key;
    press("sureBtn");
  }
}

TEST_F(SummitWalk, TheTableColoursThePlacesOfItsLevelAndKeepsItsGroupAfterAFailure) {
  // Two rows claim rank 7, and the later one wins. Its 3 goals against 14 give the difference -11
  // looked for below.
  serve("2228", R"({"rankList":[{"rank":7,"teamName":"gone"},{"rank":7,"teamName":"kept","goal":3,"concede":14}]})");
  // The same rank 7 is coloured differently by level: white in level 2, black in level 3.
  for (const auto& [level, color] : {std::pair(2, colors::white), {3, colors::black}}) {
    show(make<SummitRankLayer>(level, 2));
    step(0.2f);
    EXPECT_EQ(node("-11")->color(), color);
    EXPECT_FALSE(shows("gone"));
  }
  net().answer("2228", R"({"code":500,"msg":"closed"})");
  press("groups");
  turnWheel(1.2f);
  // Group 3 was asked for, but since the answer is an error, the title goes back to group 2 and
  // the old rows stay.
  EXPECT_EQ(sentStage("2228"), std::pair(3, 3));
  EXPECT_EQ(text("group title"), "B组");
  EXPECT_TRUE(shows("kept") && shows("closed"));
}

using SummitRules = ModelTest;

TEST_F(SummitRules, AFixtureCountsAsPlayedFromTheSecondOfItsKickOff) {
  // The comparison includes the very second of the kick-off, and months or days without a leading
  // zero are understood. A text without a time of day counts as played, even with a date in 2090.
  const std::pair<const char*, bool> cases[] = {
      {"2026-3-4 10:00:01", false}, {"2026-03-04 10:00:00", true}, {"2090-03-05", true}, {"", true}};
  SchedulerUtil::getInstance()->serverTime = 1772589600;  // 4 March 2026, 10:00
  for (const auto& [time, played] : cases) {
    SummitSaiChenVo match;
    match.setMatchTimeStr(time);
    EXPECT_EQ(fixtureOf(match, 1).played, played) << time;
  }
}

TEST_F(SummitRules, PricesOfAdjustmentsRiseToALimitAndSharesOfSupportAddUpToHundred) {
  // Free from 99 left upwards, then 50 more for each one used, up to 500: 95 left gives 4 × 50 =
  // 200, and 89 reaches the limit.
  for (const auto& [left, cost] : {std::pair(120, 0), {99, 0}, {98, 50}, {95, 200}, {90, 450}, {89, 500}, {1, 500}})
    EXPECT_EQ(SummitAdjustSurePop::costOf(left), cost) << left;
  // The third share takes what is left after rounding, so 1:1:1 becomes 33, 33 and 34, and no
  // support at all gives it the full 100. Negative support counts as none.
  const std::array<int, 3> cases[][2] = {
      {{3, 5, 2}, {30, 50, 20}}, {{1, 1, 1}, {33, 33, 34}}, {{0, 0, 0}, {0, 0, 100}}, {{4, -3, 0}, {100, 0, 0}}};
  for (const auto& [support, shares] : cases) {
    SummitCheerVo cheer;
    cheer.setHomeSupport(support[0]), cheer.setVisitSupport(support[1]), cheer.setOtherSupport(support[2]);
    EXPECT_EQ(SummitCheerPop::shares(cheer), shares);
  }
}

TEST_F(SummitRules, TheSavedLineupNeedsItsListAndTakesHonourStarsFromTheTable) {
  // A missing list is an error, while a list that is null is accepted as empty.
  for (const auto& [data, message] : {std::pair(R"({"zhanli":1})", "list error"), {R"({"playerList":null})", ""}}) {
    answerWith(2221, data);
    const auto model = ask(&SummitMatchModel::getMatchZhenRong);
    EXPECT_EQ(model->getMsg(), message);
    // An empty message stands for success, so the code must be 200 exactly in that case.
    EXPECT_EQ(model->getCode() == 200, !*message);
  }
  answerWith(2221, R"({"playerList":[{"playerId":10030201,"position":1,"star":9,"power":70,"academyStatus":1,
      "extraAdd":3}]})");
  const auto model = carryOut(&SummitMatchModel::getMatchZhenRong);
  const PlayerInstanceVo& keeper = *model->lineupDic.at(1);
  // The 9 in the answer is the player's own star; his honour star has to come from the table even
  // so.
  EXPECT_EQ(keeper.getHonourStar(), onServer("row('common_player_data', {player_id = 10030201}).star").asInt());
  // The answer's `power` becomes getTili, and a shirt number that it does not contain stays at -1.
  EXPECT_EQ(std::tuple(keeper.getStar(), keeper.getTili(), keeper.getExtraAdd(), keeper.getNumber()),
            std::tuple(9, 70, 3, -1));
}

}  // namespace
