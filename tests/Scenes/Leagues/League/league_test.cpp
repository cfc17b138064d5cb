/*
 * Walks through the league hub, the league's levels, groups and weeks, and the amateur league,
 * against a test server whose clock and answers the tests control. A test enters the hub or shows
 * one layer, presses named nodes, and compares the screen with the requests recorded by net().
 * Canned answers and network trouble must be set before the step that sends the request. Request
 * counts add up over a test until net().forget(), so the expected numbers depend on the order of
 * the presses.
 */
#include "Base/Texts.h"
#include "Scenes/Leagues/Cups/MatchCupGuanjunRank.h"
#include "Scenes/Leagues/League/MatchCupLayer.h"
#include "Scenes/Leagues/League/MatchLianSaiHomeLayer.h"
#include "Scenes/Matches/Show/MatchUtil.h"
#include "tests/Scenes/Leagues/Competition/competition_fixture.h"
#include "tests/driver/night.h"

namespace {

struct LeagueWalk : CompetitionTest {
  // Puts the answer in place before the layer is shown, since showing it sends the request; the
  // step afterwards lets the response arrive. Calling it again in a test shows a new hub with new
  // data.
  void showHub(const std::string& data, int code = 200) {
    net().answer("1195", formatted(R"({"code":%d,"data":%s})", code, data));
    show(make<MatchCupLayer>());
    step(0.2f);
  }
  // Reads the group from the last request, so it tells what was asked for, which differs from the
  // group on screen when that request fails.
  int sentGroup() { return integer(net().last("1102"), "leagueGroup"); }
};

TEST_F(LeagueWalk, FixturesOfTheDayCanBePreviewedAndReplayed) {
  enterHub();
  EXPECT_EQ(text("season"), "第13赛季");
  EXPECT_EQ(text("matchday"), "赛程 12/14");
  ASSERT_EQ(fixtures().size(), 3u);
  const Fixture cup = fixtures()[0], league = fixtures()[1];

  // While responses are held, the second row's preview is still loading when the third row's
  // button gets its touch. The touch goes straight to the widget, and the count of one shows that
  // it starts no second request.
  net().hold();
  tap(node("row 2")->find("preview"));
  node<Widget>("row 3")->get("preview")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1647"), 1);
  EXPECT_EQ(integer(net().last("1647"), "matchId"), league.id);
  EXPECT_EQ(integer(net().last("1647"), "matchType"), 1);
  EXPECT_EQ(text("name2"), league.away.name);
  EXPECT_EQ(text("form2"), texts::main("form_" + onServer("rival(2).formatId").asString()));
  EXPECT_EQ(text("num1"), onServer("ask(1150).front").asString());
  press("btn");

  net().hold();
  tap("replay");
  // The launch parameters are compared while the replay's response is still held, so they must be
  // set by the tap and not by the response.
  const MatchUtil& launched = *MatchUtil::getInstance();
  EXPECT_EQ(std::tuple(launched.getMatchType(), launched.getMatchGroup(), launched.getMatchLevel()),
            std::tuple(2, 9, 6));
  EXPECT_EQ(integer(net().last("1104"), "matchId"), cup.matchId);
  net().release();
  watchMatchAndLeave("matchday");
  const MatchModel& match = *MatchCommon::getInstance()->model();
  EXPECT_EQ(std::tuple(match.away.uid, match.home.score, match.away.score),
            std::tuple(cup.away.uid, cup.home.score, cup.away.score));
}

TEST_F(LeagueWalk, CupsThatAreClosedShowNoState) {
  // Three statuses give two state labels. In the second hub, fall is 0 and even a status of 1
  // gives none.
  showHub(R"({"fall":2,"faCupStatus":1,"championCupStatus":0,"uefaCupStatus":-1})");
  EXPECT_EQ(find("cup state").size(), 2u);
  showHub(R"({"fall":0,"faCupStatus":1})");
  EXPECT_FALSE(has("cup state"));
}

TEST_F(LeagueWalk, ThePlayerViewsAnotherWeekAndGroupAndSavesHisLineup) {
  enterHub("club.league = {level = 3, group = 2}");
  press("league");
  EXPECT_TRUE(node("own level")->isBelow(node("level 3")));
  press("my league");
  EXPECT_EQ(text("group title"), "乙级联赛 第2组");
  EXPECT_TRUE(shows(user().teamInfo.getTeamName()));
  press("sc");
  EXPECT_FALSE(has("replay"));
  press("week 10");
  EXPECT_FALSE(has("preview"));
  EXPECT_TRUE(fixtures()[0].own);

  press("groups");
  // The wheel starts at group 2, so a turn of 2.2 ends near 4.2 and settles on 4. The later turn
  // of -0.4 ends near 3.8 and settles on 4 again, which must not send a request.
  turnWheel(2.2f);
  EXPECT_EQ(sentGroup(), 4);
  EXPECT_EQ(text("group title"), "乙级联赛 第4组");
  // The stage holds competition 1, the group 4 just chosen, level 3, week 10 and season 13; the
  // chosen week survives the change of group.
  EXPECT_EQ(fixtures()[0].stage, (Fixture::Stage{1, 4, 3, 10, 13}));
  EXPECT_FALSE(fixtures()[0].own);
  turnWheel(-0.4f);
  EXPECT_EQ(net().count("1102"), 2) << "the wheel has settled on the same group";
  press("ph");
  EXPECT_EQ(text("group title"), "乙级联赛 第4组");

  press("back");
  // A level other than the player's own opens at group 1, not at the number of the group viewed
  // before.
  press("level 4");
  EXPECT_EQ(sentGroup(), 1);
  press("back");
  press("awards");
  EXPECT_TRUE(shows("x640000"));
  press("bj");
  EXPECT_FALSE(shows("x640000"));
  // The league's information and its awards were each requested once, although the walk came back
  // to the level list several times.
  EXPECT_EQ(std::pair(net().count("1101"), net().count("1105")), std::pair(1, 1));
  press("back");
  press("back");
  // One request belongs to entering the hub and one to coming back to it from the league.
  EXPECT_EQ(net().count("1195"), 2);
  press("zrgl");
  press("bczr");
  EXPECT_EQ(net().count("1151"), 1);
}

TEST_F(LeagueWalk, ALevelOpensOnlyOnceThePlayersGroupIsLoaded) {
  enterHub("club.league = {level = 3, group = 2}");
  // Only the first request for the league's information fails. The first press on the level
  // therefore opens nothing, and the second one opens it with group 2, which is known by then.
  net().troubleOnce("1101", TestNet::Trouble::Refused);
  press("league");
  press("level 3");
  EXPECT_EQ(net().count("1102"), 0);
  press("level 3");
  EXPECT_EQ(sentGroup(), 2);
}

TEST_F(LeagueWalk, TheLevelsAreReloadedAfterMidnight) {
  enterHub("club.league = {level = 3, group = 2}");
  press("league");
  // The club moves on the server while the level list is open, so the list can learn of it only by
  // reloading. Finding a single marker proves that the old one at level 3 was removed.
  onServer("club.league = {level = 2, group = 1}");
  passMidnight(*this);
  EXPECT_EQ(find("own level").size(), 1u);
  EXPECT_TRUE(node("own level")->isBelow(node("level 2")));
  press("my league");
  EXPECT_EQ(integer(net().last("1102"), "leagueLevel"), 2);
}

TEST_F(LeagueWalk, AnOpenLeagueShowsTheResultsOfTheEvening) {
  enterHub("club.league = {level = 3, group = 2}");
  press("league");
  press("my league");
  // The text is kept before the clock moves, so that the comparison fails if the open table is not
  // reloaded.
  const std::string table = text("table");
  setTime("2026-03-04 20:45:00");
  tickAt(20, 45, 0);
  EXPECT_NE(text("table"), table);
  press("sc");
  EXPECT_TRUE(has("replay"));
}

TEST_F(LeagueWalk, TheTableAndTheTitleAlwaysShowTheSameGroup) {
  auto* home = show(make<MatchLianSaiHomeLayer>(4, 1, 3, 1));
  step(0.2f);
  press("groups");
  const std::string first = text("table");
  // Group 2 is asked for but refused. The title, the table and the wheel must all stay at group 1,
  // because a title changed before the response would name a group whose table is not shown.
  net().trouble("1102", TestNet::Trouble::Refused);
  turnWheel(1.2f);
  EXPECT_EQ(sentGroup(), 2);
  EXPECT_EQ(text("group title"), "丙级联赛 第1组");
  EXPECT_EQ(text("table"), first);
  EXPECT_EQ(node<ScrollView>("group wheel")->percent(), 0);

  net().trouble("1102", TestNet::Trouble::None);
  net().forget();
  // Two changes follow each other without a step between them. Both are requested, and the group
  // chosen last must win.
  home->groupChangeCb(2);
  home->groupChangeCb(5);
  step(0.5f);
  EXPECT_EQ(std::pair(net().count("1102"), sentGroup()), std::pair(2, 5));
  EXPECT_EQ(text("group title"), "丙级联赛 第5组");

  // The refresh asks for group 5 again, the one on screen, and empty lists must clear the table
  // instead of leaving the old rows.
  net().answer("1102", R"({"code":200,"data":{"leagueLevelMaxGroup":8,"leagueMatch":[],"leagueRank":[]}})");
  notifications::post("refreshScheduler");
  step(0.5f);
  EXPECT_EQ(sentGroup(), 5);
  EXPECT_EQ(text("table"), "");
}

TEST_F(LeagueWalk, TheAmateurLeagueIsReloadedEachQuarterOfItsMatchHour) {
  enterHub("club.league.level = 5");
  EXPECT_FALSE(node("row 2")->find("preview"));
  press("league");
  press("sc");
  EXPECT_FALSE(has("replay") || has("preview") || has("groups"));
  press("week 11");
  EXPECT_EQ(find("replay").size(), 4u);
  press("btn_text_jl");
  EXPECT_EQ(net().count("1201"), 1);
  press("back");
  EXPECT_EQ(net().count("1200"), 1);
  setTime("2026-03-04 14:00:00");
  // The counts are running totals, starting from one request. 14:15:20 and 14:45:20 each add one,
  // while 13:15:20 lies outside the match hour and 14:20:00 is not at a quarter, so both leave the
  // total alone.
  for (const auto& [hour, minute, second, sent] :
       {std::tuple(14, 15, 20, 2), {13, 15, 20, 2}, {14, 20, 0, 2}, {14, 45, 20, 3}}) {
    tickAt(hour, minute, second);
    EXPECT_EQ(net().count("1200"), sent) << hour << ":" << minute << ":" << second;
  }
  EXPECT_EQ(text("clock"), "14:45:20");
  press("week 12");
  EXPECT_EQ(find("replay").size(), 4u) << "today's matches are played";
}

TEST_F(LeagueWalk, TheHubReloadsAtAKickOffAndShowsTheStateOfTheLatestResponse) {
  showHub("{}", MatchCupModel::kSettling);
  EXPECT_TRUE(has("settling"));
  EXPECT_FALSE(has("league"));
  net().answer("1195", "");
  Node* hub = node("settling")->parent();
  // Leaving and entering the same node makes the hub request its data again, and the league button
  // must return with the new response.
  hub->onExit();
  hub->onEnter();
  step(0.2f);
  EXPECT_FALSE(has("settling"));
  EXPECT_TRUE(canTap("league"));

  tickAt(20, 29, 58);
  const int requestsBefore = net().count("1195");
  // The new answer waits on the server before the kick-off, and the unchanged count shows that the
  // hub does not fetch it early.
  net().answer("1195", R"({"code":4143,"data":{}})");
  step(0.5f);
  EXPECT_EQ(net().count("1195"), requestsBefore);
  // The clock jumps from 20:29:58 to 20:33:07, so a hub that compared the time with one exact
  // second would miss the reload. The jump must cause one request, not one for each minute
  // skipped.
  tickAt(20, 33, 7);  // as after some minutes in the background
  EXPECT_EQ(net().count("1195"), requestsBefore + 1);
  EXPECT_TRUE(has("settling"));
  EXPECT_FALSE(has("league"));
}

TEST_F(LeagueWalk, TheLeagueIsClosedBelowLevelTwentyAndBetweenSeasons) {
  // Each row breaks one condition: level 19 during a season, then level 20 with fall 0. In both,
  // the button must stop before any league request is sent.
  for (const auto& [level, fall, label, toast] :
       {std::tuple(19, 3, "球队20级开放", "球队20级后"), {20, 0, "下周开赛", "赛季开始后"}}) {
    user().teamInfo.setLevel(level);
    showHub(formatted(R"({"fall":%d,"leagueLevel":1})", fall));
    EXPECT_EQ(text("league"), label);
    EXPECT_TRUE(shows("今天没有比赛"));
    press("league");
    EXPECT_EQ(net().count("1101"), 0);
    press("zrgl");
    EXPECT_TRUE(shows(toast));
  }
  showHub(R"({"fall":2,"faCupStatus":2,"faCupLevel":1,"faCupGroup":1,"championCupStatus":-1,"uefaCupStatus":3})");
  EXPECT_EQ(text("league"), "暂无参赛资格");
  // Level 1 with group 1 reads as the qualifying group h1, since groups are shown as a letter and
  // a digit.
  EXPECT_TRUE(shows("资格赛h1组") && shows("尚未开启"));
  EXPECT_EQ(find("out of the cup").size(), 1u);
  net().answer("1195", R"({"code":200,"data":{"fall":0}})");
  // Covering the hub with another scene and uncovering it makes it reload, and the marker of the
  // earlier response has to go.
  stage::push(make<Scene>());
  step();
  stage::pop();
  step(0.2f);
  EXPECT_TRUE(shows("第二赛季"));
  EXPECT_FALSE(has("out of the cup"));
}

TEST_F(LeagueWalk, AGroupOfTheChampionsCupHasALetterAndMarksAnEmptyRow) {
  Dictionary<LeagueRankVo> rows;
  // The row of rank 5 gets no team name, which makes it the empty second row checked below.
  for (const int rank : {4, 5}) rows.need(rank).setRank(rank);
  rows.at(4)->setTeamName("银杉镇");
  show(make<WidgetLayer>())->add(make<MatchCupGuanjunRank>())->setParam(3, rows);
  press("groups");
  // Group 3 is shown as the letter C, and turning the wheel by 1.2 settles on group 4, shown as D.
  EXPECT_EQ(text("group title"), "小组赛C组");
  EXPECT_TRUE(node("no club")->isBelow(node("table")->find("row 2")));
  EXPECT_EQ(node("4")->color(), colors::white);
  EXPECT_EQ(node("5")->color(), colors::black);
  turnWheel(1.2f);
  EXPECT_EQ(text("group title"), "小组赛D组");
}

TEST_F(LeagueWalk, TheLessonOnLeaguesEndsInTheHub) {
  playLesson(18, "club.level = 20");
  EXPECT_TRUE(canTap("zrgl"));
}

}  // namespace
