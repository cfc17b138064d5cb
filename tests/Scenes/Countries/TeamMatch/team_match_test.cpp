/*
 * Plays through the team league season screens and checks what they show and which numbered
 * requests reach the test server. The season cases put server state in place with Lua snippets,
 * enter the hub, press nodes by name and then compare texts, touchability and request counts.
 * Those counts add up over a whole test, so an expected number includes the loads made by earlier
 * steps. The rule cases do without the hub: they feed hand-made values or canned answers to single
 * views, models and the ordering function.
 */
#include "Control/LayerController.h"
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Scenes/Countries/CupFinals/CsFourToOneView.h"
#include "Scenes/Countries/Shared/TeamOrderList.h"
#include "Scenes/Countries/TeamMatch/TeamAwardLayer.h"
#include "Scenes/Countries/TeamMatch/TeamJuesai.h"
#include "Scenes/Countries/TeamMatch/TeamMatchLayer.h"
#include "Scenes/Countries/TeamMatch/TeamMatchViewLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/ladder_fixture.h"
#include "tests/driver/night.h"

namespace {

struct TeamSeasonWalk : LadderWalk {
  // The snippet runs after the assignment, separated by a blank, so a test can still override the
  // flag set here.
  void enter(const std::string& prepare) { enterHub("TeamMatchLayer", "club.teamLeague.within = true " + prepare); }
};

TEST_F(TeamSeasonWalk, ATeamRegistersAndTheSeasonBegins) {
  enter("club.teamSeason.first = 0");
  EXPECT_NE(text("group 2").find("4. " + texts::team("wait")), std::string::npos);
  press("register");
  EXPECT_EQ(net().count("1449"), 1);
  EXPECT_FALSE(canTap("register"));
  EXPECT_NE(text("group 2").find("4. 绿茵同盟"), std::string::npos);
  press("btn_text_jl");
  EXPECT_TRUE(shows(texts::team("finalrank1")));
  press("back");
  // Returning from the awards on the same day must add no load, so the total stays at two. After a
  // midnight on that screen one more load is expected, which a later case checks.
  EXPECT_EQ(net().count("1448"), 2) << "not from the awards";
  onServer("club.teamSeason.first = 1");
  SchedulerUtil::getInstance()->start();
  // Adds 259200 seconds straight to the server clock. Nothing is pressed afterwards, so the open
  // screen has to notice the new phase by itself during the four seconds that follow.
  SchedulerUtil::getInstance()->serverTime += 3 * 86400;
  step(4);
  EXPECT_TRUE(has("knock-out") && !has("register"));
}

TEST_F(TeamSeasonWalk, TheOrderOfTheClubsCanBeChangedOnlyBeforeTheMatchesBegin) {
  goHome("");
  for (const bool isToCome : {true, false}) {
    // With 60 seconds left the order button must exist, and with 0 it must be gone. The answer has
    // to be in place before the layer is pushed, because the layer reads it when it opens.
    answerWith(1456, formatted(R"({"teamList":[{"type":1,"remaingTime":%d,"matchId":0}]})", isToCome ? 60 : 0));
    LayerController::getInstance()->pushSubLayer(make<TeamMatchViewLayer>(1));
    step(0.5f);
    EXPECT_EQ(has("order"), isToCome);
  }
}

TEST_F(TeamSeasonWalk, AMatchThatWasPlayedKeepsItsClubsWhenTheOrderIsChanged) {
  onServer("club.teamLeague.within = true");
  // The club can be on either side of its match on day 3, so the visiting side is searched when
  // the home side finds nothing.
  const Json::Value own = onServer(
      "find(ask(1452, {matchDay = 3}).matchList, {homeId = 1}) or find(ask(1452, {matchDay = 3}).matchList, "
      "{visitingId = 1})");
  // Asks the server anew on each call. A stored answer would make the comparison after the swap
  // meaningless.
  const auto clubs = [&] { return onServer(formatted("ask(1456, {matchId = %d}).teamList", own["matchId"].asInt())); };
  const Json::Value seen = clubs();
  onServer("ask(1455, {teamUid1 = 1, teamUid2 = 2})");
  EXPECT_EQ(clubs(), seen);
}

TEST_F(TeamSeasonWalk, TheSeasonIsFollowedToItsFinal) {
  setTime("2026-03-04 22:10:00");
  enter("club.teamSeason.first = 9");
  EXPECT_TRUE(shows(texts::team("today")));
  EXPECT_FALSE(canTap("day after"));
  press("day before");
  // The hub opens on day 9, so one step back asks for 9 - 1 = 8, and the mark for today has to
  // vanish with it.
  EXPECT_EQ(sent("1452", "matchDay"), "8");
  EXPECT_FALSE(has("today"));
  press("knock-out");
  EXPECT_EQ(sent("1451", "group"), "1");
  // The result of the final is not fixed by the test, so either finalist is accepted as champion.
  EXPECT_TRUE(text("champion") == text("home") || text("champion") == text("visiting"));
  press("view");
  watch("view");
  ASSERT_TRUE(waitFor("team score"));
  press("back");
  EXPECT_EQ(net().count("1451"), 2);
  press("matchlevel1");
  press("groups");
  turnWheel("group wheel", 1);
  EXPECT_EQ(sent("1451", "group"), "2");
  press("back");

  // The group turned to on the knock-out screen is carried over: the group screen asks for group 2
  // without another turn of the wheel.
  press("groups");
  EXPECT_EQ(sent("1450", "group"), "2");
  press("sc");
  press("week 1");
  const std::string round = text("fixtures");
  // The leap makes the group load a second time. The round picked by hand must survive that
  // reload, and opening a replay and coming back must not cause a third one.
  leapTo(*this, "2026-03-04 22:15:20");
  EXPECT_EQ(net().count("1450"), 2);
  EXPECT_EQ(text("fixtures"), round) << "the chosen round stays";
  press("replay");
  press("back");
  EXPECT_EQ(net().count("1450"), 2);
}

TEST_F(TeamSeasonWalk, TheSingleMatchesBeginOneAfterTheOther) {
  setTime("2026-03-04 22:00:00");
  enter("club.teamSeason.first = 4");
  press("groups");
  press("sc");
  press("replay");
  EXPECT_TRUE(shows("0分5") && canTap("order"));
  SchedulerUtil::getInstance()->start();
  // The countdown reads zero minutes here, so 72 seconds carry the screen past the first start,
  // where it has asked for the matches once more.
  step(72);
  EXPECT_EQ(net().count("1456"), 2);
  EXPECT_TRUE(canTap("view"));
  step(200);
  EXPECT_FALSE(canTap("order"));
  // Taken only now, about 272 seconds in, because what matters is that no further request follows
  // once the order is locked, not how many were sent before.
  const int requestsBefore = net().count("1456");
  step(30);
  EXPECT_EQ(net().count("1456"), requestsBefore);
}

TEST_F(TeamSeasonWalk, NoInspirationIsSoldForAMatchThatHasBegun) {
  setTime("2026-03-04 22:00:00");
  enter("club.teamSeason.first = 4");
  // The sample server itself offers no inspiration.
  onServer(R"(extend(1456, function(data)
    for _, match in ipairs(data.teamList) do match.myInspire = flag(match.remaingTime > 0) end
  end))");
  // An empty handler answers purchases of type 2, so the test depends on the request going out and
  // not on what a purchase does.
  onServer("when(1457, {type = 2}, function() end)");
  SchedulerUtil::getInstance()->start();
  press("groups");
  press("sc");
  press(node("绿茵同盟_S2")->parent()->find("replay"));
  // The club may be host or visitor, so the home button is pressed if it reacts and the visiting
  // one otherwise. The row must contain a home button in either case.
  const auto inspire = [this](const char* match) {
    Node* row = node(match);
    auto* home = row->find<Widget>("inspire home");
    press(home->isTouchable() ? home : row->find("inspire visiting"));
  };
  inspire("match 2");
  step(30);
  press("ok");
  EXPECT_EQ(sent("1457", "type"), "2");
  // The dialog for match 1 is opened 30 seconds in and confirmed at about 62, after that match has
  // begun. Confirming must then close the dialog without a request, so the count stays at the one
  // sent for match 2.
  inspire("match 1");
  step(32);
  press("ok");
  EXPECT_EQ(net().count("1457"), 1);
  EXPECT_FALSE(has("ok"));
}

TEST_F(TeamSeasonWalk, ATeamCanOpenItsMatchOfTheEveningAtHomeAndAway) {
  // The clock is set back for the second day, since both passes need the evening before its
  // matches start. The button is found through the parent of the club's name, which works on
  // whichever side the name stands.
  for (const int first : {4, 5}) {
    setTime("2026-03-04 22:00:00");
    enter(formatted("club.teamSeason.first = %d", first));
    press("groups");
    press("sc");
    Node* own = node("绿茵同盟_S2");
    ASSERT_TRUE(own);
    press(own->parent()->find("replay"));
    EXPECT_TRUE(canTap("order")) << first;
  }
}

TEST_F(TeamSeasonWalk, TheDaysResultsAppearWithoutATap) {
  setTime("2026-03-04 21:50:00");
  enter("club.teamSeason.first = 4");
  // This text is what the score label holds while there is no result to show.
  EXPECT_EQ(text("score"), "<;");
  leapTo(*this, "2026-03-04 22:06:20");
  EXPECT_NE(text("score"), "<;");
  // Holding the answers keeps the results in flight while the player moves to another day. When
  // they arrive late they must not pull the view back from day 3 to today.
  net().hold();
  leapTo(*this, "2026-03-04 22:11:20");
  press("day before");
  net().release();
  step(1);
  EXPECT_EQ(sent("1452", "matchDay"), "3") << "also while the results are being loaded";
  EXPECT_FALSE(has("today"));
  leapTo(*this, "2026-03-04 22:16:20");
  EXPECT_FALSE(has("today"));
}

TEST_F(TeamSeasonWalk, TheSeasonIsLoadedAgainAfterANightOnTheAwardsScreen) {
  enter("club.teamSeason.first = 3");
  press("btn_text_jl");
  const int requestsBefore = net().count("1448");
  passMidnight(*this);
  press("back");
  EXPECT_EQ(net().count("1448"), requestsBefore + 1);
}

TEST_F(TeamSeasonWalk, AfterTheFinalTheKnockOutHasItsOwnTitleAgain) {
  enter("club.teamSeason.first = 9");
  // Relies on the title picture being the first child of the button. The node is looked up on each
  // call, so a button rebuilt after midnight is read too.
  const auto title = [this] { return as<ImageView>(node("knock-out")->children().front().get())->pictureName(); };
  EXPECT_EQ(title(), "t_title11.png");
  passMidnight(*this);
  step(1);
  EXPECT_EQ(title(), "t_title10.png");
}

TEST_F(TeamSeasonWalk, ATeamWithoutAGroupSeesTheFirstOne) {
  enter("club.teamSeason.first = 3");
  // Takes the server's own answer, sets both group numbers to 0 and installs the result as a fixed
  // answer. The screen opened before has already read the unchanged one, so it must be closed and
  // opened again.
  answerWith(1448, onServer("(function(data) data.matchGroup, data.elGroup = 0, 0 return data end)(ask(1448, {}))")
                       .toStyledString());
  press("back");
  openScreen("TeamMatchLayer");
  step(1);
  press("groups");
  EXPECT_EQ(sent("1450", "group"), "1");
  press("back");
  press("knock-out");
  EXPECT_EQ(sent("1451", "group"), "1");
}

TEST_F(TeamSeasonWalk, AFoundedTeamCanRegisterFromSaturdayOnAndAJoinedTeamPlaysThen) {
  playAs(Account::Newcomer, "ask(1437, {name = '风之队', icon = 5})");
  EXPECT_EQ(onServer("ask(1436).fall"), 0);
  // This date is a Saturday, the day from which the flag turns from 0 to 1. The founded team still
  // has level 0 then and reaches level 1 a week after registering.
  setTime("2026-03-07 10:00:00");
  EXPECT_EQ(onServer("ask(1436).fall"), 1);
  EXPECT_EQ(onServer("ask(1448).matchLevel"), 0);
  onServer("ask(1449)");
  setTime("2026-03-14 10:00:00");
  EXPECT_EQ(onServer("ask(1448).matchLevel"), 1);

  // The second newcomer needs a fresh start, so the answers are reset and the clock returns to the
  // Wednesday before. Joining an existing team gives level 2 that same weekend without a
  // registration.
  net().answers().reset();
  setTime("2026-03-04 10:00:00");
  playAs(Account::Newcomer, "club.bag[717] = 100 ask(1438, {id = 340002})");
  EXPECT_EQ(onServer("ask(1448).matchLevel"), 0);
  setTime("2026-03-08 10:00:00");
  EXPECT_EQ(onServer("ask(1448).matchLevel"), 2);
}

using TeamMatchRules = ModelTest;

TEST_F(TeamMatchRules, HostsAndVisitorsCanOpenTheirKnockOutMatchWhileItIsPlayed) {
  const struct {
    int home, visiting;
    bool opens;
  } cases[] = {{2, 1, true}, {1, 2, true}, {1, 1, false}};
  // A status of 2 on either side is enough to open the match. The button's tag carries the match
  // id, 7 here, and 0 stands for a match that cannot be opened.
  for (const auto& [home, visiting, opens] : cases) {
    Dictionary<TeamMatchVo> matches;
    TeamMatchVo& match = matches.need(1);
    match.setMatchId(7);
    match.setMyHomeSatus(home);
    match.setMyVisitingStatus(visiting);
    const auto bracket = make<CsFourToOneView>(fourToOne::kTeamKnockOut);
    bracket->updateData(matches);
    EXPECT_EQ(bracket->find("tie 1")->find("open")->tag(), opens ? 7 : 0) << home << visiting;
  }
}

TEST(TeamOrder, PlacedClubsComeFirstAndTheOthersFollowByLevel) {
  const auto club = [](int place, const char* uid, int level) {
    return PlacedClub{.place = place, .uid = uid, .level = level};
  };
  // Places 1 to 5 are filled first: a, b and d hold 1, 2 and 4, while 3 and 5 stay as empty
  // entries. The rest follow by falling level: f with 60, then e and g with 40 each. A place of 0
  // or above 5 counts as unplaced, and b's level of 99 gains it nothing.
  const auto order = TeamOrderList::inOrder(
      {club(7, "e", 40), club(4, "d", 10), club(1, "a", 20), club(0, "f", 60), club(2, "b", 99), club(9, "g", 40)}, 5);
  std::string shown;
  for (const PlacedClub& one : order) shown += one.uid.empty() ? std::to_string(one.place) : one.uid;
  EXPECT_EQ(shown, "ab3d5feg");
}

TEST_F(TeamMatchRules, AChosenClubDecidesWhoCanTakeItsPlace) {
  user().setCorpsTeamStatus(2);
  const auto list = make<TeamOrderList>(Size{640, 900}, TeamOrderKind{});
  const auto screen = make<WidgetLayer>();
  screen->add(list);
  show(screen);
  list->show({{.place = 1, .uid = "a", .level = 9, .known = true},
              {.place = 2, .uid = "b", .level = 9, .known = true, .finished = true},
              {.place = 8, .uid = "c", .level = 9, .known = true},
              {.place = 8, .uid = "d", .level = 8, .known = true}},
             true);
  step(0.1f);
  // Encodes the seven rows as one character each: a dash for no button, 1 for a touchable one and
  // 0 for a locked one. Row 2 has a dash because its club has finished.
  const auto open = [&] {
    std::string rows;
    for (int row = 1; row <= 7; ++row) {
      auto* button = node<Widget>(formatted("row %d", row))->find<Widget>("place");
      rows += !button ? '-' : button->isTouchable() ? '1' : '0';
    }
    return rows;
  };
  EXPECT_EQ(open(), "1-11111");
  // Choosing the empty place in row 3 locks the empty rows 4 and 5, as exchanging two gaps changes
  // nothing. Choosing c in row 6 locks d in row 7, since both stand outside the five places.
  const std::pair<int, const char*> choices[] = {{1, "1-11111"}, {3, "1-10011"}, {6, "1-11110"}};
  for (const auto& [row, rows] : choices) {
    pressIn(formatted("row %d", row), "place");
    EXPECT_EQ(open(), rows) << row;
    // A second press on the same row drops the choice, so the next case starts with nothing
    // chosen.
    pressIn(formatted("row %d", row), "place");
  }
}

TEST_F(TeamMatchRules, ResponsesOfTheSeasonAreReadAndNeedTheirLists) {
  // The answer lacks the list of matches, so the request ends in an error, although both ranks
  // have been read by then.
  answerWith(1450, R"({"rankList":[{"rank":1},{"rank":2}]})");
  const auto group = ask(&TeamMatchModel::xiaozuInfo, 1);
  EXPECT_EQ(group->getMsg(), "data error");
  EXPECT_EQ(group->rankDic.count(), 2);
  // The key comes from the digit in the member name, and the empty third match is left out. The
  // shown name joins the club name and the server number 12.
  answerWith(1451, R"({"semiMatch":{"matchvo1":{"homeName":"Lions","homeSid":12,"homeChannel":7},"matchvo3":{}}})");
  const auto half = carryOut(&TeamMatchModel::taotaiInfo, 1);
  EXPECT_EQ(half->semiDic.keys(), (std::vector<long long>{1}));
  EXPECT_EQ(half->semiDic.at(1)->getHomeName(), "Lions_S12");
  // Rank 3 of group 2 is stored under 7, which fits four places a group: (2 - 1) * 4 + 3. A null
  // match list does not stop the group from being read.
  answerWith(1448, R"({"groupList":[{"group":2,"rank":3,"corpsId":9}],"matchList":null})");
  EXPECT_EQ(carryOut(&TeamMatchModel::info)->groupDic.keys(), (std::vector<long long>{7}));
  answerWith(1453, R"({"awardList":[{"topRank":1},{"topRank":5}]})");
  // Copied by value, so changing the id below does not touch the model's record.
  PeakAwardVo band = *carryOut(&TeamMatchModel::award)->awardDic.at(1);
  EXPECT_EQ(TeamAwardLayer::band(band).title, texts::team("finalrank2"));
  EXPECT_EQ(TeamAwardLayer::band(band).picture, "t_award4.png");
  band.setId(9);
  EXPECT_EQ(TeamAwardLayer::band(band).title, texts::team("finalrank6"));
}

TEST_F(TeamMatchRules, AFinalHasAChampionOnceItIsOver) {
  const auto screen = make<WidgetLayer>();
  auto* final = screen->add(make<TeamJuesaiFinJuesai>());
  show(screen);
  // An own status of 2 hides the score and opens a match that is under way. An ended match names
  // its champion, and 2:2 goes to the visitors, but an ended 0:0 still shows neither score nor
  // champion.
  const struct {
    int id, end, own, home, away;
    const char *score, *champion;
    bool opens;
  } finals[] = {{0, 0, 0, 0, 0, "<;", "", false},
                {7, 1, 1, 1, 0, "1:0", "", false},
                {7, 1, 2, 0, 0, "<;", "", true},
                {7, 2, 1, 2, 2, "2:2", "away", true},
                {7, 2, 1, 0, 0, "<;", "", true}};
  for (const auto& one : finals) {
    TeamMatchVo match;
    match.setMatchId(one.id), match.setMatchEndStatus(one.end), match.setMyHomeSatus(one.own);
    match.setHomeScore(one.home), match.setVisitingScore(one.away), match.setHomeName("home"),
        match.setVisitingName("away");
    // The same view takes all rows in turn, so leftovers show up: the champion of the fourth row
    // must be gone in the fifth.
    final->updateMatchData(match);
    EXPECT_EQ(text("score"), one.score);
    EXPECT_EQ(text("champion"), *one.champion ? one.champion : texts::cseurocup("finaltext1"));
    EXPECT_EQ(node<Button>("view")->isTouchable(), one.opens);
  }
}

}  // namespace
