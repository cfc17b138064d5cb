// The elite-club day, and the older challenge of the leagues.
#include "Control/LayerController.h"
#include "Scenes/Matches/Haomen/HaomenLeaguePops.h"
#include "Scenes/Matches/Haomen/HaomenMatches.h"
#include "Scenes/Matches/Haomen/MatchesCountryLayer.h"
#include "Scenes/Matches/Haomen/MatchesHaomenLayer.h"
#include "Scenes/Matches/Haomen/NewHaomenMapPage.h"
#include "Scenes/Matches/Haomen/NewHaomenPage.h"
#include "Scenes/Matches/Haomen/NewHaomenResult.h"
#include "Scenes/Matches/Haomen/NewMatchesHaomenPage.h"
#include "Scenes/Matches/MatchHub/MatchesLayer.h"
#include "Util/Team/ServerState.h"
#include "Util/Team/UserData.h"
#include "engine/scene/reentry.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// The fields that the native and the scripted response share. The macro ends with a comma, so
// another field has to follow it. The native launch looks for the 35 of addPrestige on its result.
#define ELITE_DAY R"("matchStatu":0,"prestige":90,"addPrestige":35,"matchList":[],"goalList":[],)"
const Launches kEliteClubs{
    {.name = "eliteDay",
     .start = STARTS(startNewHaomenPveMatch(screen, done)),
     .command = 1154,
     .luaTypeName = "haomen",
     .native = "{" ELITE_DAY R"("nickName":"rivals","oppPlayerList":$eleven,$playback})",
     .shows = "35",
     .scripted = "{" ELITE_DAY R"("luaMatchStatus":1,$playback})"},
    {.name = "eliteLeague",
     .start = STARTS(startHaomenPveMatch(screen, "the stage", 101, done)),
     .command = 1096,
     .parameters = R"({"matchId":"101"})",
     .native = R"({"coin":777,"experience":12,"newDiamond":5,"pveMatchList":[],"teaminfo":$totals,$playback})",
     .shows = "777"}};

// Drives the elite-club day in two ways: enter() taps through the hub as a player does, open()
// puts a ready screen on top of the home screen. play() then serves both.
class EliteClubs : public HomeTest {
 protected:
  // Looks at the topmost sub-layer alone, so a page covered by another one does not count. With
  // the base class Layer it tells whether a sub-layer is open at all.
  template <class T>
  static bool isOn() {
    return as<T>(LayerController::getInstance()->getCurSubLayer()) != nullptr;
  }
  // The text in day is the inside of a Lua table. It is merged into the server's day before the
  // home screen opens, so the first response already carries it.
  void enter(const std::string& day = "") {
    if (!day.empty()) onServer("merge(club.haomen, {" + day + "})");
    openHome();
    tap("match001");
    step(1);
    scrollTo("gf001", "modes");
    tap("gf001");
    step(2);
  }
  void open(const Ref<Layer>& screen) {
    openHome();
    LayerController::getInstance()->pushSubLayer(screen);
    step(1);
  }
  // The match is a second scene above the page; popping it ends the match, and the two seconds let
  // the page take the result. A failed depth check leaves only this method, not the test that
  // called it.
  void play(const std::string& button = "kaishibisai") {
    press(button);
    ASSERT_EQ(stage::depth(), 2);
    stage::pop();
    step(2);
  }
  // Twelve clubs are beaten 2:1, which leaves the thirteenth, the boss. The text has no braces of
  // its own, because the callers put it into a table.
  static std::string atTheBoss() {
    return "status = 1, event = 3, results = list(range(1, 12), function(n) return {status = 1, goals = 2, conceded = "
           "1, "
           "rival = rival(n).uid} end)";
  }
};

// The goals add up over the day. Seven wins of 3:1 make 28 goals and a lead of 14, too few for the
// third and fourth award; twelve make 48 and a lead of 24, enough for both. The five defeats
// concede two goals each and so cost the fifth award.
TEST_F(EliteClubs, ADayBringsAnAwardForEachGoalThatItsRecordMarksAsReached) {
  constexpr struct {
    int wins, losses;
    const char* awards;  // for wins, wins in a row, goals of both sides, the lead and at most one goal conceded
  } kDays[] = {{3, 5, "[0,0,0,0,0]"}, {7, 0, "[2,1,0,0,1]"}, {12, 0, "[4,2,1,1,1]"}};
  for (const auto& [wins, losses, awards] : kDays) {
    // The first results up to wins are won 3:1 and the rest lost 0:2, so all wins stand in one row
    // and the longest streak equals their number.
    onServer(formatted(
        "local wins = %d club.haomen.results = list(range(1, %d), function(n) "
        "return {rival = n, status = n > wins and 2 or 1, goals = n > wins and 0 or 3, conceded = n > wins and 2 or 1} "
        "end)",
        wins, wins + losses));
    EXPECT_EQ(compactJson(onServer("list(range(1, 5), function(n) return ask(1153).goalList[n].awardStatus end)")),
              awards);
    // The statuses are added up instead of counting the goals reached, because one goal can stand
    // for several awards, as the 4 for twelve wins does.
    int reached = 0;
    for (const Json::Value& goal : onServer("ask(1156).awardGoalList")) reached += goal["awardStatus"].asInt();
    EXPECT_EQ(onServer("ask(1153).awardNum"), reached) << wins;
  }
}

TEST_F(EliteClubs, ARestBringsNoEventAndASponsorBringsAnAward) {
  onServer("ask(1462)");
  onServer("ask(1458, {type = 1})");
  EXPECT_EQ(onServer("#club.haomen.events"), 0);
  // Three events are put in place by hand, so that the request of type 2 starts from a known state
  // and its one additional award can be told from those of the day.
  onServer("club.haomen.drawn = 3 club.haomen.events = {1, 1, 1}");
  const int awards = onServer("ask(1153).awardNum").asInt();
  onServer("ask(1458, {type = 2})");
  EXPECT_EQ(onServer("ask(1153).awardNum"), awards + 1);
}

// Plays all thirteen clubs in one go. Each step depends on the state that the one before has left
// on the server, so the order of the presses cannot be changed.
TEST_F(EliteClubs, AnEliteDayLeadsFromItsMapThroughEventsAndMatchesToItsAwards) {
  enter();
  pressAndWait("kaishitiaozhan", 2);
  const std::string firstClub = "club " + onServer("rival(1).club").asString();
  EXPECT_EQ(node<HaomenClubItem>(firstClub)->status(), 3);
  press("cmgg");
  EXPECT_EQ(net().last("1458")["type"].asString(), "2");
  EXPECT_EQ(text("effect"), "前锋射门");
  press("next");
  EXPECT_EQ(find("mark").size(), 1u);

  const std::string first = text("opponent");
  press("huanren");
  pressAndWait("ok", 2);
  EXPECT_NE(text("opponent"), first);
  // The first club cannot use this button, while the loop below finds it open at each later club.
  EXPECT_FALSE(canTap("xiayao"));
  const int prestige = user().teamInfo.getPrestige();
  play();
  EXPECT_EQ(user().teamInfo.getPrestige(), prestige + 30);
  EXPECT_EQ(node<HaomenClubItem>(firstClub)->status(), 1);

  for (int club = 2; club <= 12; ++club) {
    // Clubs 4, 8 and 12 come without an event. Their page opens by itself, and pressing the
    // event's button there would fail.
    if (club % 4 != 0) {
      press("yjxr");
      press("next");
    }
    ASSERT_TRUE(waitFor("lineup")) << club;
    EXPECT_TRUE(canTap("xiayao"));
    play();
  }
  EXPECT_TRUE(has("boss"));
  press("cseg");
  EXPECT_EQ(net().last("1459")["type"].asString(), "1");
  play();
  // Twelve clubs and the boss make 13 matches, and both the result and the record have to arrive
  // at 11 + 2.
  EXPECT_EQ(text("counts"), "今日战绩：胜11 负2");
  press("record");
  EXPECT_EQ(text("counts"), "11胜 2负 共13场");
  EXPECT_TRUE(shows("11/12"));
  press("back");
  press("claim");
  press("ok");
  EXPECT_FALSE(canTap("claim"));
  EXPECT_EQ(net().count("1155"), 1);
  // Prestige is item 718 on the server. Comparing the two shows that the client has added the
  // award exactly once.
  EXPECT_EQ(user().teamInfo.getPrestige(), onServer("count(718)").asInt());
  press("back");
  // The day is over and its award taken, so the same button now leads straight to the result,
  // without map or page.
  press("gf001");
  EXPECT_TRUE(isOn<NewHaomenResult>());
  EXPECT_FALSE(canTap("claim"));
  expectSameAfterNewLogin(*this);
}

// A lost response means that the server has carried out the request while the client has not heard
// of it. The page must therefore load the day again and go on from there; repeating the step
// blindly would play or claim twice.
TEST_F(EliteClubs, AnEliteDayGoesOnFromItsTrueStateAfterAnyLostResponse) {
  const auto lose = [this](const char* command, const char* button) {
    net().troubleOnce(command, TestNet::Trouble::Lost);
    press(button);
  };
  enter();
  lose("1462", "kaishitiaozhan");
  ASSERT_TRUE(waitFor("yjxr"));
  lose("1458", "yjxr");
  ASSERT_TRUE(waitFor("opponent"));
  const std::string first = text("opponent");
  step(0.5f);  // the player reads the page
  lose("1154", "kaishibisai");
  ASSERT_TRUE(waitFor("yjxr")) << "the next club's event";
  press("yjxr");
  press("next");
  EXPECT_NE(text("opponent"), first);

  // The day is ended on the server behind the client's back. Only after the client's state is
  // distrusted and the scene entered again does the page learn of it and offer the award.
  onServer("club.haomen.status = 2");
  distrustServerState();
  stage::enterAgain();
  ASSERT_TRUE(waitFor("claim"));
  lose("1155", "claim");
  step(2);
  // The award was given although its response got lost, so the button must stay closed.
  EXPECT_FALSE(canTap("claim"));
  expectSameAfterNewLogin(*this);
}

// Clubs 1 and 12 move on with event 4, and club 13 is the boss, whose dialog comes with events 2
// and 4 but not with 0. The numbers 0 and 14 lie just outside the day and fall back to the normal
// dialog, as a missing club does.
TEST(EliteMap, TheCurrentClubDecidesTheNextStepOfTheMap) {
  using enum NewHaomenMapPage::Step;
  EXPECT_EQ(NewHaomenMapPage::stepAt(nullptr), NormalDialog);
  // The first element has to name its type, because the type of the list cannot be deduced from
  // bare braces.
  for (const auto& [club, event, step] : {std::tuple(1, 4, MoveOn),
                                          {12, 4, MoveOn},
                                          {12, 3, NormalDialog},
                                          {13, 0, NormalDialog},
                                          {13, 4, BossDialog},
                                          {13, 2, BossDialog},
                                          {14, 4, NormalDialog},
                                          {0, 4, NormalDialog}}) {
    NewHaomenMatchListVo current;
    current.setClub(club);
    current.setMatchEventStatus(event);
    EXPECT_EQ(NewHaomenMapPage::stepAt(&current), step) << club << " " << event;
  }
}

TEST_F(EliteClubs, TheBossCanWaitForAnEventWhichIsOfferedAgainAfterARefusal) {
  enter(atTheBoss());
  press("ypgf");
  // Type 2 puts the boss off, whereas the button that accepts him at once sends type 1.
  EXPECT_EQ(net().last("1459")["type"].asString(), "2");
  net().answer("1458", R"({"code":500,"msg":"busy"})");
  press("yjxr");
  EXPECT_TRUE(shows("busy"));
  EXPECT_TRUE(canTap("yjxr"));
}

TEST_F(EliteClubs, ThePrestigeStaysIfTheDaysResponseHasNone) {
  net().answer("1153", R"({"code":200,"data":{"matchList":[],"eventList":[],"goalList":[]}})");
  enter();
  press("back");
  // The value is changed between two visits. A second response that was read with a default for
  // the missing field would turn the 70 into 0.
  user().teamInfo.setPrestige(70);
  pressAndWait("gf001", 1);
  ASSERT_TRUE(has("kaishitiaozhan"));
  EXPECT_EQ(user().teamInfo.getPrestige(), 70);
}

// Cancelling must send nothing. Confirming runs into the ended day: the page stays beneath the
// message and closes only when that is confirmed too.
TEST_F(EliteClubs, ADayThatHasEndedOnTheServerClosesThePage) {
  enter("status = 1, event = 2");
  onServer("club.haomen.status = 0");
  press("dongyuan");
  press("cancel");
  EXPECT_EQ(net().count("1159"), 0);
  press("dongyuan");
  press("ok");
  EXPECT_TRUE(isOn<NewHaomenPage>());
  press("ok");
  EXPECT_FALSE(isOn<Layer>());
}

TEST_F(EliteClubs, TheDaysPageIsUnchangedAfterEachScreenThatItOpens) {
  enter("status = 1, event = 2");
  for (const char* button : {"view", "lineup", "store", "record"}) {
    pressAndWait(button, 1);
    EXPECT_FALSE(isOn<NewHaomenPage>()) << button;
    // The string is needed for a comparison by content; two plain pointers would be compared by
    // address.
    if (button == std::string("view")) {
      EXPECT_TRUE(shows(onServer("rival(1).teamName").asString()));
    }
    press("back");
    ASSERT_TRUE(isOn<NewHaomenPage>()) << button;
  }
  // The opponent is loaded for the view alone, and coming back from the other screens does not ask
  // for him again.
  EXPECT_EQ(net().count("1160"), 1);
}

TEST_F(EliteClubs, TheResultOfADayListsItsTargetsWithTheirAwards) {
  // The award is read from a different field for each type. Type 3 shows num as its goals and the
  // status as its award, so 20 and 2 give +2. Type 6 shows num as its award, and the status tells
  // whether the match was won (1), lost (2) or not played (0). Type 7 has no line.
  const struct {
    int type, num, status;
    std::vector<std::string> lines;
  } cases[] = {{3, 20, 2, {"双方进球 20", "奖励+2"}},     {3, 1, -1, {"双方进球 1", "奖励-1"}},
               {6, 2, 1, {"终极对决", "胜利", "奖励+2"}}, {6, -1, 2, {"终极对决", "失利", "奖励-1"}},
               {6, 2, 0, {"终极对决", "未挑战"}},         {7, 2, 1, {}}};
  for (const auto& one : cases) {
    NewHaomenEnterCbVo day;
    NewHaomenGoalListVo& goal = day.goalListDic.need(one.type);
    goal.setType(one.type);
    goal.setNum(one.num);
    goal.setAwardStatus(one.status);
    std::vector<std::string> lines;
    // A type without a line is not found, which leaves the list empty as its case expects.
    if (const Node* line = show(make<NewHaomenResult>(day, true))->find(formatted("goal %d", one.type)))
      for (const Ref<Node>& label : line->children()) lines.push_back(label->shownText());
    EXPECT_EQ(lines, one.lines);
    EXPECT_FALSE(canTap("record")) << "a swept day has no recorded match";
  }
}

TEST_F(EliteClubs, ThePlainPageShowsTheMapFirstAndEndsInItsOwnResult) {
  // The server stands at the boss, so a single match ends the day, while the page is given only
  // the first club.
  onServer("merge(club.haomen, {" + atTheBoss() + "})");
  NewHaomenEnterCbVo day;
  day.setAddId1("stronger");
  day.setMatchClub(1);
  open(make<NewMatchesHaomenPage>(day));
  // The map still covers the page; after two seconds it has gone and the button can be used.
  EXPECT_FALSE(canTap("kaishibisai"));
  step(2);
  EXPECT_TRUE(shows("stronger"));
  press("record");
  press("back");
  // Coming back from the record must not start the map a second time.
  EXPECT_FALSE(has("haomen map"));
  play();
  EXPECT_TRUE(isOn<NewMatchesHaomenResult>());
  EXPECT_TRUE(has("13"));
  EXPECT_TRUE(shows("净胜球"));
}

TEST_F(EliteClubs, TheNextOpponentDoesNotShowTheHonoursOfTheLast) {
  onServer("merge(club.haomen, {status = 1, event = 2})");
  NewHaomenEnterCbVo day;
  day.setMatchClub(1);
  day.honorListDic.need(6).setType(1);
  day.honorListDic.need(6).setMinType(2);
  open(make<NewMatchesHaomenPage>(day));
  step(2);
  // The width stands for the number of honours: it falls to 0 when none are shown.
  const auto honours = [this] { return node("opponent's honours")->width(); };
  EXPECT_GT(honours(), 0);
  play();
  step(2);
  EXPECT_EQ(honours(), 0);
}

TEST_F(EliteClubs, ALeagueIsChosenPlayedAndLeftWithARecruit) {
  open(make<MatchesHaomenLayer>());
  EXPECT_GT(haomenCard(onServer("rival(1).playerId").asInt())->playerVo.getZonghe(), 0) << "the star's card is rated";
  drag("leagues", {-300, 0});
  step(1);
  press("jinru");
  press("ok");
  // The drag to the left has brought the second league to the front, whose first stage is 201.
  EXPECT_EQ(net().last("1098")["leagueId"].asString(), "2");
  play();
  EXPECT_EQ(net().last("1096")["matchId"].asString(), "201");
  EXPECT_EQ(text("progress"), "8%");
  // The name is found on the label, but the status belongs to the stage item around it.
  EXPECT_EQ(as<CareerStageItem>(node("stage 2")->parent())->status(), CareerStageItem::Current);

  const auto diamonds = user().teamInfo.getDiamond();
  press("stage 1");
  press("zaici");
  EXPECT_TRUE(shows("20钻石"));
  // Playing a passed stage again starts from the confirmation of its price, so the match is
  // entered through that button.
  play("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 20);

  press("recruit");
  press("ok");
  press("back");
  press("card 3");
  pressAndWait("card 1", 2);
  EXPECT_EQ(node<CardItem>("card 3")->item()->playerVo.getPlayerId(), onServer("rival(2).playerId").asInt());
  EXPECT_EQ(node<CardItem>("card 1")->item()->playerVo.getPlayerId(), onServer("rival(3).playerId").asInt());
  press("back");
  EXPECT_FALSE(isOn<Layer>());
}

TEST_F(EliteClubs, ARecruitmentWithoutCardsCanBeClosed) {
  show(make<HaomenZhaomuPop>(Dictionary<HaomenZhaomuVo>(), Call<>()));
  press("back");
  EXPECT_FALSE(has("back"));
}

TEST_F(EliteClubs, TheNewDayBeginsAfterAMatchThatEndsPastMidnight) {
  enter();
  pressAndWait("kaishitiaozhan", 2);
  press("yjxr");
  press("next");
  press("kaishibisai");
  // The day changes while the match is still on the stage. The page must not go on with
  // yesterday's clubs when the match is popped, but offer the start of the new day.
  passMidnight(*this);
  net().setLate(30);
  stage::pop();
  step(4);
  EXPECT_TRUE(has("kaishitiaozhan"));
}

}  // namespace
