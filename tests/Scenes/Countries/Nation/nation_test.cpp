/*
 * Plays a veteran club through a monthly country cup on a test server: choosing a country, daily
 * matches, group and knock-out rounds, rankings and past seasons. The walks prepare the server
 * with Lua scripts, press widgets by name, and compare the shown texts with the requests, which
 * are counted and read by command number. The response tests instead feed canned JSON to the model
 * and look at what it stored. The stage passed to enter decides which screen a walk meets, so that
 * call precedes the presses on it.
 */
#include "Model/Countries/Nation/NationModel.h"
#include "Scenes/Common/Competition/GroupWheel.h"
#include "Scenes/Countries/Nation/NationPvpMatch.h"
#include "Scenes/Countries/Nation/NationRankLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/NationUserData.h"
#include "engine/scene/reentry.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// Command 1894 is also the one that the first walk below counts once after playing its match.
const Launches kNationMatch{{.name = "nation",
                             .start = STARTS(startNationPvpMatch(screen, done)),
                             .command = 1894,
                             .luaTypeName = "nationmatch",
                             .scripted = R"({"luaMatchStatus":1,$played})"}};

struct NationCup : CupWalk {
  // The prepare script is appended to the stage assignment in one Lua chunk, so it runs after the
  // stage is set. The space at the end of the format string keeps the two statements apart.
  void enter(int stage, const std::string& prepare = "") {
    goHome(formatted("club.month = {mode = 'nation', stage = %d} ", stage) + prepare);
    press("match001");
    scrollTo("nation001", "modes");
    press("nation001");
  }
  // Reads tier and group from the latest 1897 request. Tier 0 and group 0 mean that the server
  // chooses; tier 1 is shown as 'A' and tier 2 as 'B'.
  std::pair<int, int> sentGroup() {
    return {integer(net().last("1897"), "type"), integer(net().last("1897"), "matchGroup")};
  }
};

// Country 0 stands for no choice yet, which is why the list of countries and xuanze appear instead
// of cansai.
TEST_F(NationCup, ThePlayerChoosesACountryPlaysForItAndBuysAnotherMatch) {
  enter(1, "club.nationCup.country = 0 club.nationCup.count = 1");
  EXPECT_TRUE(has("xuanze") && !has("cansai") && !has("btn_exchangeGroup") && !has("buy match"));
  EXPECT_EQ(text("country 4"), "西班牙");
  press("btn2");
  press("country 3");
  press("xuanze");
  EXPECT_EQ(sent("1891", "countryId"), "3");
  EXPECT_TRUE(shows(texts::nation("selset_succeed")));
  EXPECT_TRUE(has("cansai") && !has("xuanze") && !has("country 3"));

  press("cansai");
  ASSERT_TRUE(waitFor("name2"));
  tapAt({320, 200});
  step(0.5f);
  playToTheEnd();
  ASSERT_TRUE(waitFor("matches left"));
  step(0.5f);
  EXPECT_EQ(net().count("1894"), 1);
  EXPECT_EQ(text("matches left"), texts::nation("match_count", 0));
  EXPECT_TRUE(shows("1530")) << "the day's score";
  // cansai has now been pressed twice, yet the total of 1893 is one: with no match left the second
  // press must not ask the server again.
  press("cansai");
  EXPECT_EQ(net().count("1893"), 1);

  press("buy match");
  press("ok");
  EXPECT_EQ(text("matches left"), texts::nation("match_count", 1));
  EXPECT_FALSE(has("buy match"));

  // Giving up the country is sent as a choice of country 0 through the same command 1891, and the
  // list of countries returns.
  press("btn_exchangeGroup");
  press("ok");
  EXPECT_EQ(sent("1891", "countryId"), "0");
  EXPECT_TRUE(has("country 4"));
  expectSameAfterNewLogin(*this);
}

// Goes through three obstacles in turn: five matches already bought, a balance of 29 diamonds, and
// stage 2, in which the buttons answer with a tip. The count of 1895 at the end shows that no
// purchase was sent.
TEST_F(NationCup, AMatchIsSoldOnlyWithinTheDailyLimitAndWithEnoughDiamonds) {
  enter(1, "club.nationCup.count = 0 club.nationCup.bought = 5");
  press("buy match");
  EXPECT_TRUE(shows(texts::nation("buy_count_tip2", 5)));
  enter(1, "club.nationCup.bought = 0 club.diamond = 29");
  press("buy match");
  press("cancel");
  enter(2, "club.nationCup.count = 0");
  for (const char* closed : {"buy match", "cansai", "btn_exchangeGroup"}) {
    press(closed);
    EXPECT_TRUE(shows(texts::nation("yuxuansai_end"))) << closed;
    // The three buttons give the same tip, so this wait keeps the tip of one from being taken for
    // that of the next.
    step(4);
  }
  EXPECT_EQ(net().count("1895"), 0);
}

// A refused request must leave the season number at 6. Once answers arrive again, four presses
// lead from 6 to 2, the first of them repeating the refused step to 5.
TEST_F(NationCup, APastSeasonIsShownOnlyAfterItsResponse) {
  enter(1);
  EXPECT_TRUE(has("earlier season") && !has("later season"));
  net().trouble("1892", TestNet::Trouble::Refused);
  press("earlier season");
  EXPECT_EQ(text("lab_num"), "6");
  net().trouble("1892", TestNet::Trouble::None);
  for (int season = 5; season >= 2; --season) press("earlier season");
  EXPECT_EQ(text("lab_num"), "2");
  EXPECT_TRUE(has("img_xwyd") && !has("node_rank")) << "this season has no winner";
  press("earlier season");
  EXPECT_TRUE(has("node_rank") && !has("earlier season") && has("later season"));
}

// The canned season has an entry for rank 1 only. The name kept in second, which belongs to the
// season shown before, must therefore disappear from the label of the second place.
TEST_F(NationCup, ASeasonWithOneWinnerShowsNobodyOfAnotherSeason) {
  enter(1);
  const std::string second = text("lab_name2");
  answerWith(1892, R"({"fall":5,"fallList":[{"rank":1,"sid":3,"channel":101,"teamName":"甲"}]})");
  press("earlier season");
  EXPECT_NE(text("lab_name1").find("甲"), std::string::npos) << text("lab_name1");
  EXPECT_NE(text("lab_name2"), second);
}

// Runs on the server without opening the cup. The prize is read before the clock moves, since it
// belongs to rank 7 of the March season; Lua counts from 1, so rankList[7] is the seventh entry.
TEST_F(NationCup, EachMonthBringsThePrizeOfTheLastOneAndANewSeason) {
  playAs(Account::Veteran);
  EXPECT_EQ(onServer("ask(1890).myRank"), 7);
  const Json::Value prize = onServer("ask(1896, {type = 1}).rankList[7].propList");
  setTime("2026-04-01 10:00:00");
  onServer("ask(1037)");
  EXPECT_EQ(onServer("club.mailGoods[1896]"), prize);
  EXPECT_EQ(onServer("ask(1890).myScore"), 1050);
  EXPECT_EQ(onServer("ask(1890).fall"), 7);
  setTime("2026-05-01 10:00:00");
  onServer("ask(1037)");
  // An unchanged mail is the point here: a month without matches adds no second prize to the one
  // for March.
  EXPECT_EQ(onServer("club.mailGoods[1896]"), prize) << "the club has not played in April";
}

// Follows the own rank between 7 and 6 as a score of 1530 is added, removed and added again, and
// checks what a refused request leaves on the screen. Type 1 of command 1896 ranks clubs, type 0
// countries.
TEST_F(NationCup, TheRankingsShowClubsAndCountriesAndAreLoadedAgainEachDay) {
  enter(1, "table.insert(club.nationCup.scores, 1530)");
  press("btn_rank");
  EXPECT_EQ(text("own rank"), texts::worldcup2018("wp_tm_my_rank", 6)) << "a win passes a rival";
  press("back");
  enter(1, "table.remove(club.nationCup.scores)");
  press("btn_rank");
  EXPECT_EQ(text("own rank"), texts::worldcup2018("wp_tm_my_rank", 7));
  EXPECT_TRUE(shows("x250"));
  net().trouble("1896", TestNet::Trouble::Refused);
  press("gjpm");
  EXPECT_TRUE(shows("x250") && canTap("gjpm")) << "the rows stay under their tab";
  net().trouble("1896", TestNet::Trouble::None);
  press("gjpm");
  EXPECT_EQ(sent("1896", "type"), "0");
  EXPECT_TRUE(shows("巴西") && !shows("x250"));
  press("dnpm");
  onServer("table.insert(club.nationCup.scores, 1530)");
  // Moves the client's clock by one day, 86400 seconds. The new score is already on the server,
  // and entering the layer again on another day is what makes it ask for the ranking anew.
  SchedulerUtil::getInstance()->serverTime += 86400;
  stage::enterAgain();
  step(0.5f);
  EXPECT_EQ(text("own rank"), texts::worldcup2018("wp_tm_my_rank", 6)) << "another day has begun";

  // Made with 0, the layer opens on the countries, and the tab of the clubs gives a tip without
  // sending a request: the last type sent is still 0.
  show(make<NationRankLayer>(0));
  step(0.2f);
  EXPECT_EQ(sent("1896", "type"), "0");
  press("dnpm");
  EXPECT_TRUE(shows(texts::nation("not_select_tip")));
  EXPECT_EQ(sent("1896", "type"), "0");
}

// A wheel is dragged by 0.8 of a row, 35.2 of 44 units, and settles on the neighbouring row. The
// first turn leads from A2 to B2, so the tier changes and the shown group 2 is sent along with it.
TEST_F(NationCup, TheTwoWheelsChooseAnyTierAndGroup) {
  enter(3);
  EXPECT_EQ(sentGroup(), std::pair(0, 0));
  EXPECT_TRUE(shows(texts::nation("nation_gear_group", 'A', 2)));
  press("groups");
  picture("nation-wheels.png");
  turnWheel("group wheel", 0.8f);
  EXPECT_EQ(sentGroup(), std::pair(2, 2));
  EXPECT_TRUE(shows(texts::nation("nation_gear_group", 'B', 2)));
  // The request for group 3 goes out but is answered with an error code, so both the title and the
  // wheel have to return to group 2.
  net().answer("1897", R"({"code":500,"msg":"closed"})");
  turnWheel("group wheel 2", 0.8f);
  EXPECT_EQ(sentGroup(), std::pair(2, 3));
  EXPECT_TRUE(shows(texts::nation("nation_gear_group", 'B', 2)));
  EXPECT_EQ(node<GroupWheel>("group wheel 2")->chosen(), 2) << "back to the group that is shown";
}

// The label holds "<;" as long as there is no result. The clock leaps past 20:00 and the score
// must appear without a press; a later leap must not take the player away from the round he chose.
TEST_F(NationCup, TheResultsOfTheEveningAppearWithoutATap) {
  setTime("2026-03-04 19:50:00");
  enter(3);
  const std::string tonight = text("lab_time");
  EXPECT_EQ(node("node_match1")->find("lab_score")->shownText(), "<;");
  leapTo(*this, "2026-03-04 20:01:20");
  EXPECT_NE(node("node_match1")->find("lab_score")->shownText(), "<;");
  press("btn2");
  const std::string chosen = text("lab_time");
  EXPECT_NE(chosen, tonight);
  leapTo(*this, "2026-03-04 20:16:20");
  EXPECT_EQ(net().count("1897"), 3);
  EXPECT_EQ(text("lab_time"), chosen) << "the chosen round stays";

  // The clock goes back because the walk above left it at 20:16, when the results are already out.
  setTime("2026-03-04 19:50:00");
  enter(4);
  EXPECT_EQ(text("lab_score"), "<;");
  leapTo(*this, "2026-03-04 20:01:20");
  EXPECT_NE(text("lab_score"), "<;");
}

TEST_F(NationCup, AMatchIsPreviewedReplayedOrHasNoRecord) {
  enter(3);
  press("bnt_yulan");
  EXPECT_EQ(text("matchName"), texts::main("nation_xiaozu", 'A', 2, 4, 1));
  press("btn");
  press("btn1");
  press("bnt_yulan");
  EXPECT_EQ(net().count("1751"), 1);
  playToTheEnd();
  ASSERT_TRUE(waitFor("btn1"));
  EXPECT_EQ(net().count("1897"), 2);

  // Match id -1 comes with a score of 3:1, a result that has no recording to replay. The list has
  // one match, so the second slot is hidden. Leaving and entering again loads this answer.
  answerWith(1897, R"({"matchType":2,"type":1,"matchGroup":1,"myStatus":0,"matchList":[
      {"matchType":2,"matchNumber":1,"matchId":-1,"homeScore":3,"visitingScore":1}]})");
  press("back");
  press("nation001");
  EXPECT_FALSE(has("node_match2"));
  EXPECT_TRUE(shows("3:1") && shows(texts::nation("nation_lunkong")));
  press("bnt_yulan");
  EXPECT_TRUE(shows(texts::nation("match_error")));
  press("gjzr");
  EXPECT_TRUE(shows(texts::nation("nation_tip1")));
}

// Stage 4 asks for type 1 and stage 6 for type 2. The stage changes on the server while the
// preview is open, so the screen has to be left and entered again. The second match is null, and
// the home side has channel 7, for which no name is shown.
TEST_F(NationCup, TheKnockOutMarksTheClubThatGoesOn) {
  enter(4);
  EXPECT_EQ(sent("1898", "type"), "1");
  EXPECT_FALSE(has("img_atk_win") || has("img_def_win"));
  press("btn_yulan");
  EXPECT_EQ(text("matchName"), texts::main("12juesai"));
  onServer("club.month.stage = 6");
  answerWith(1898, R"({"matchvo1":{"matchNumber":2,"matchId":9,"homeScore":1,"visitingScore":1,
      "homeSid":5,"homeChannel":7,"homeName":"lions"},"matchvo2":null})");
  press("btn");
  press("back");
  press("nation001");
  EXPECT_EQ(sent("1898", "type"), "2");
  EXPECT_TRUE(has("img_def_win") && !has("img_atk_win")) << "a draw is the visitors'";
  EXPECT_FALSE(shows("lions"));
  EXPECT_EQ(node("img_top")->find<ImageView>("img_title")->pictureName(), "tm_lab12.png");
}

using NationResponses = ModelTest;

// Entries with types 1, 2, 1 give group 1 the keys 0 and 2 and group 2 the key 1: positions count
// through the whole list. Lists absent from the answer stay empty.
TEST_F(NationResponses, EntriesAreGroupedByTypeAndKeepTheirIndexInTheWholeList) {
  answerWith(1890,
             R"({"fall":4,"groupList":[{"type":1,"contryId":11},{"type":2,"contryId":12},{"type":1,"contryId":13}]})");
  const NationMainVo main = carryOut(&NationModel::getNationMainInfo)->mainVo;
  EXPECT_EQ(main.groupDic.at(1)->keys(), (std::vector<long long>{0, 2}));
  EXPECT_EQ(main.groupDic.at(2)->at(1)->getContryId(), 12);
  EXPECT_TRUE(main.fallDic.empty() && main.dayScoreDic.empty());

  // Rank 1 and match number 1 occur twice, and the later entry replaces the earlier one. The two
  // statuses are also written to the shared NationUserData.
  answerWith(1897, R"({"myStatus":2,"timeStatus":3,"groupList":[{"rank":1,"uid":"a"},{"rank":1,"uid":"b"}],
      "matchList":[{"matchType":2,"matchNumber":1,"id":7},{"matchType":2,"matchNumber":1,"id":8}]})");
  const auto stage = carryOut(&NationModel::getXiaozuInfo, 0, 0);
  EXPECT_EQ(stage->xiaoZuVo.groupDic.at(1)->getUid(), "b");
  EXPECT_EQ(stage->xiaoZuVo.matchDic.at(2)->at(1)->getId(), 8);
  EXPECT_EQ(NationUserData::getInstance()->getMyStatus(), 2);
  EXPECT_EQ(NationUserData::getInstance()->getTimeStatus(), 3);
}

TEST(CupRankings, ARankingScrollsTheOwnRowToTheMiddle) {
  // The results agree with rank minus 4.5, held between 0 and rows minus 7.5: rank 20 gives 15.5,
  // rank 48 of 50 stops at 42.5, and rank 7 of 8 at 0.5. Rank 0 and ranks past the end of the list
  // leave it at the top.
  const struct {
    int rank, rows;
    float above;
  } cases[] = {{3, 50, 0},   {20, 50, 15.5f},  {48, 50, 42.5f},  {0, 50, 0},    {51, 50, 0},
               {7, 8, 0.5f}, {50, 100, 45.5f}, {99, 100, 92.5f}, {150, 100, 0}, {6, 6, 0}};
  for (const auto& [rank, rows, above] : cases) EXPECT_EQ(CupRankingsLayer::rowsAbove(rank, rows), above) << rank;
  EXPECT_EQ(CupRankingsLayer::rowsAbove(9, 50, 10), 0) << "the row is visible without scrolling";
}

}  // namespace
