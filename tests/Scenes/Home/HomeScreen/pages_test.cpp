// The turning pages of the home screen, and the stage texts on them.
#include "Base/Texts.h"
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Competition/MatchStage.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Home/HomeScreen/MatchInfoLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/scene/reentry.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class HomePages : public HomeTest {
 protected:
  // The pointer belongs to the home screen that has just been opened. Whoever opens the home
  // screen again has to go through this method again, or pages_ points to the old one. Without a
  // page view it is null, and tags() is then empty.
  void openPages() {
    openHome();
    pages_ = find("pageView").empty() ? nullptr : as<PageView>(find("pageView").front());
  }
  // Prepares the response from which the home screen builds its pages, so it comes before
  // openPages(). The members are put into the JSON object after a comma: at least one is needed,
  // without braces around them. The response stays in force until the next call.
  void answer(const std::string& members) {
    net().answer("1627",
                 R"({"code":200,"msg":"","data":{"resourcesStatus":1,"imBoardVo":{"showStatus":-1},)" + members + "}}");
  }
  std::vector<int> tags() {
    std::vector<int> all;
    for (int i = 0; pages_ && i < pages_->count(); ++i) all.push_back(pages_->page(i)->tag());
    return all;
  }
  PageView* pages_ = nullptr;
};

// One match that is still to come. It gives a single page, the one with tag 2.
const char* const kNext = R"("matchList":[{"type":2,"matchType":1,"matchLevel":1,"homeName":"甲队"}])";

TEST_F(HomePages, ASinglePageDoesNotTurn) {
  answer(kNext);
  openPages();
  EXPECT_EQ(tags(), (std::vector{2}));
  // More than twice the nine seconds after which several pages turn.
  step(20);
  EXPECT_EQ(pages_->current(), 0);
}

TEST_F(HomePages, AMatchThatHasBeenPlayedIsAnnouncedNoMore) {
  answer(R"("matchList":[{"type":2,"matchType":1,"matchLevel":1,"matchTime":"14:00"}])");
  openPages();
  // A reference, so the assignments below move the game's own clock.
  long long& now = SchedulerUtil::getInstance()->serverTime;
  // Days are counted in China's time, eight hours ahead of UTC. Day 0 therefore begins at -28800,
  // and the difference has to be taken off to get the moment of midnight.
  const long long midnight = wallClock::day(now) * 86400 - 8 * 3600;
  now = midnight + 14 * 3600 - 10;
  step(2);
  // Prepared before the match begins, so the request made at that time already finds the match
  // under type 1.
  answer(R"("matchList":[{"type":1,"matchType":1,"matchLevel":1}])");
  net().forget();
  // The clock shows 13:59:55, 14:00:01 and 14:01:00. Passing the beginning must cause one request,
  // and the minute after it no other.
  for (const int second : {-5, 1, 60}) {
    now = midnight + 14 * 3600 + second;
    step(2);
  }
  EXPECT_EQ(net().count("1627"), 1);
  EXPECT_EQ(tags(), (std::vector{3}));
}

TEST_F(HomePages, SeveralPagesTurnInALoop) {
  answer(std::string(kNext) + R"(,"countryLeagueStatus":1)");
  openPages();
  // Two pages become four: a copy of the last one stands in front and a copy of the first one at
  // the end. The real pages are at 1 and 2, which is why the view starts at 1.
  EXPECT_EQ(tags(), (std::vector{8, 2, 8, 2}));
  EXPECT_EQ(pages_->current(), 1);
  step(9);
  EXPECT_EQ(pages_->current(), 2);
  step(9);
  // From 2 the view turns to the copy at 3 and then continues from the same page at 1, so the loop
  // has no visible jump.
  EXPECT_EQ(pages_->current(), 1) << "beyond the last page the first one follows";
}

TEST_F(HomePages, ThePageOfACompetitionOpensItOnlyFromItsLevelOn) {
  answer(R"("ladderStatus":1,"countryLeagueStatus":1)");
  // The numbers say whether the ladder and the nations' page open at this level. At 49 neither
  // does, at 50 the nations do, and at 60 both do.
  for (const auto& [level, ladder, nation] : {std::tuple(49, 0, 0), {50, 0, 1}, {60, 1, 1}}) {
    user().teamInfo.setLevel(level);
    openPages();
    for (const auto& [tag, command, asked] : {std::tuple(4, "1026", ladder), {8, "1890", nation}}) {
      const std::vector<int> shown = tags();
      pages_->jumpToPage(static_cast<int>(std::ranges::find(shown, tag) - shown.begin()));
      // A message from the previous tap has to vanish first, or the check for "级开放" would find the
      // old one.
      step(3);
      net().forget();
      tapAt(pages_->toWorld({300, 100}));
      step(0.3f);
      EXPECT_EQ(net().count(command), asked) << level << " " << tag;
      // A refused tap leaves the home screen where it is, so going back would leave the wrong
      // page.
      if (asked) back();
      EXPECT_EQ(shows("级开放"), !asked) << level << " " << tag;
    }
  }
}

// Where a tap on the page leads, or the message while the feature or the player is not ready.
TEST_F(HomePages, ATapOnEachCompetitionsPageOpensItOrSaysWhyNot) {
  answer(
      R"("pveMatchPlainId":10100,"matchType":1,"matchRank":1,"matchList":[{"type":1,"matchType":1,"matchLevel":1},
    {"type":2,"matchType":1,"matchLevel":1}],
    "ladderStatus":1,"anniversaryOpenStatus":1,"anniversaryStatus4":1,"huntStatus":1,"countryLeagueStatus":1,"pmStatus":1,
    "myJoinStatus":1,"adCenterStatus":1,"fansShopStatus":1,"swcBoardVo":{"openStatus":1},"imBoardVo":{"showStatus":1},
    "globalLeagueBoardVo":{"status":2,"userLevel":2,"season":3}})");
  // One level below the 70 that page 13 demands, so that its message appears while the other pages
  // still open.
  user().teamInfo.setLevel(69);
  openPages();
  // The rows stand in the order in which the pages must appear. says is the message expected after
  // a tap, asks the request it must send.
  const struct {
    int tag;
    const char *says, *asks;
  } pages[] = {{10, "本次乱斗你已参加过", ""},
               {1, "", ""},
               {2, "", "1195"},
               {3, "", "1195"},
               {4, "", "1026"},
               {5, "", ""},
               {6, "", ""},
               {7, "", ""},
               {8, "", "1890"},
               {14, "", "2141"},
               {15, "巅峰联赛正在准备中", ""},
               {13, "球队等级达到70级后开放", ""},
               {9, "", ""},
               {11, "", "1301"},
               {12, "", "1301"}};
  // The two extra pages are the copies at both ends, and the loop starts at 1 to skip the first of
  // them.
  ASSERT_EQ(pages_->count(), static_cast<int>(std::size(pages)) + 2);
  for (int i = 1; const auto& page : pages) {
    SCOPED_TRACE(page.tag);
    EXPECT_EQ(pages_->page(i)->tag(), page.tag);
    pages_->jumpToPage(i++);
    step(3);  // the last message has disappeared
    const int requestsBefore = net().count(page.asks);
    tapAt(pages_->toWorld({300, 100}));
    step(0.3f);
    EXPECT_TRUE(!*page.says || shows(page.says));
    EXPECT_EQ(net().count(page.asks), requestsBefore + (*page.asks ? 1 : 0));
    const bool leadsToActivities = page.tag >= 5 && page.tag <= 7;
    EXPECT_EQ(has("icons"), leadsToActivities);
    const bool leadsToLadder = page.tag == 4;
    EXPECT_EQ(has("btn_text_ttsc"), leadsToLadder);
    const bool leadsToCups = page.tag == 2 || page.tag == 3;
    EXPECT_EQ(has("matchday"), leadsToCups);
    const bool leadsToCountries = page.tag == 8;
    const bool leadsToPoints = page.tag == 14;
    // These pages put another scene on top. It has to be left before the next round, which taps
    // the home screen again.
    if (leadsToActivities || leadsToLadder || leadsToCups || leadsToCountries || leadsToPoints) back();
    if (page.tag == 11) openPages();  // back from the advertising centre
  }
}

TEST_F(HomePages, TheServersStateSetsRedDotsAndShowsOffers) {
  answer(R"("playerDebrisStatus":1,"posterStage":5,"globalLeagueBoardVo":{"season":2,"status":1,"weekDay":3},
            "pushPackageList":[{"remainingTime":0},{"remainingTime":300,"awardList":[{"id":1,"status":1}]}])");
  openPages();
  EXPECT_EQ(TipUtil::getInstance()->getNewDebrisStatus(), 33);
  EXPECT_EQ(TipUtil::getInstance()->getSummitStatus(), 1);
  EXPECT_TRUE(has("merchant"));
  // TipUtil outlives the home screen, so a state that no longer applies has to be cleared by the
  // next response and not just left unset.
  answer(R"("globalLeagueBoardVo":{"season":2,"status":2,"weekDay":3})");
  openPages();
  EXPECT_EQ(TipUtil::getInstance()->getSummitStatus(), 0) << "the season is being prepared";
}

TEST_F(HomePages, ThePagesAreRequestedOnceMoreAfterARefusal) {
  answer(kNext);
  // One refusal is repaired by a repetition within the ten seconds below, without any action of
  // the player.
  net().troubleOnce("1627", TestNet::Trouble::Refused);
  openPages();
  EXPECT_FALSE(shows("甲队"));
  step(10);
  EXPECT_TRUE(shows("甲队"));
  net().trouble("1627", TestNet::Trouble::Refused);
  // Entering again starts the requests anew, this time with a refusal that lasts. In a whole
  // minute the first request and one repetition are allowed.
  stage::enterAgain();
  net().forget();
  step(60);
  EXPECT_LE(net().count("1627"), 2) << "not without end";
}

TEST_F(HomePages, AResponseWithoutDataDoesNotAskThePlayerToLogInAgain) {
  // Both forms of a response without data are tried, because null and an empty object take
  // different ways through a parser.
  for (const auto trouble : {TestNet::Trouble::NullData, TestNet::Trouble::EmptyData}) {
    net().trouble("1627", trouble);
    openPages();
    EXPECT_FALSE(shows(texts::home("changeRes")));
  }
}

TEST_F(HomePages, ThePreparationNamesAnUnsavedLineupUntilItIsSaved) {
  answer(std::string(kNext) + R"(,"playerStatus":1)");
  openPages();
  EXPECT_TRUE(shows("%"));
  tap("zbBtn");
  step(0.5f);
  EXPECT_TRUE(shows("联赛阵容尚未保存"));
  // Choosing a plan saves the lineup, which takes the single request checked below; the warning
  // has to vanish with it.
  tap("plan1");
  step(0.5f);
  EXPECT_FALSE(shows("联赛阵容尚未保存"));
  EXPECT_EQ(net().count("1151"), 1);
}

TEST_F(HomePages, ThePreparationStaysOpenWhenNewMatchDataArrives) {
  answer(std::string(kNext) + R"(,"matchType":1,"matchRank":1)");  // the next match comes last
  openPages();
  pages_->jumpToPage(2);
  step(0.5f);
  tap("zbBtn");
  step(0.5f);
  EXPECT_TRUE(has("desc2"));
  // Causes the match data to be requested and the pages to be filled again while the preparation
  // is open. A rebuilt page must not take it away.
  notifications::post("HomeNotifyMatchInfo");
  step(1);
  EXPECT_TRUE(has("desc2"));
  // Both places must close the preparation. It is opened again at the end of each round, so the
  // second tap also meets an open one.
  for (const Vec place : {Vec{320, 340}, Vec{200, 196}}) {  // beside the board, and on its list
    tapAt(pages_->toWorld(place));
    step(0.5f);
    EXPECT_FALSE(has("desc2"));
    tap("zbBtn");
    step(0.5f);
    EXPECT_TRUE(has("desc2"));
  }
}

TEST_F(HomePages, ThePreviewComparesBothSides) {
  answer(kNext);
  openPages();
  tap("btn");
  step(0.5f);
  EXPECT_TRUE(shows("265"));
  tap("btn");  // closes it
  step(0.5f);
  EXPECT_FALSE(shows("265"));
}

TEST(MatchStageTexts, EachGroupOfTheDrawHasItsSeat) {
  // Pairs of group and seat. Groups 1 to 56 lie inside the draw, and the numbers just outside it,
  // 0 and 57, must give seat 0.
  constexpr int seats[][2] = {{1, 50}, {8, 1}, {9, 2}, {16, 51}, {56, 7}, {0, 0}, {57, 0}};
  for (const auto& [group, seat] : seats) EXPECT_EQ(matchStage::seat(group), seat) << group;
}

TEST_F(HomePages, MatchStagesAreNamedAsTheirCompetitionCountsThem) {
  using matchStage::For;
  // The name depends on the reader as well as on the match: with type 2, level 6 and group 9 it
  // contains "I" in the preview and "A" in the competition's preview. part is just a piece of the
  // text, so the rest of the wording can change.
  const struct {
    int type, level, group;
    For reader;
    const char* part;
  } cases[] = {{2, 1, 1, For::Page, "h1"},    {2, 6, 9, For::Preview, "I"}, {2, 6, 9, For::CompetitionPreview, "A"},
               {3, 19, 1, For::Page, "2"},    {3, 2, 2, For::Page, "2"},    {3, 2, 2, For::Preview, "B"},
               {5, 2, 6, For::Preview, "b2"}, {2, 1, 99, For::Page, ""}};
  for (const auto& c : cases) {
    MatchInfoVo match;
    match.setMatchType(c.type);
    match.setMatchLevel(c.level);
    match.setMatchGroup(c.group);
    EXPECT_NE(matchStage::text(match, c.reader).find(c.part), std::string::npos)
        << c.type << " " << c.level << " " << c.group << ": " << matchStage::text(match, c.reader);
  }
}

}  // namespace

TEST_F(HomePages, ANewClubSeesOnlyTheCareerPageWithItsNextMatch) {
  playAs(Account::Newcomer, "club.step, club.legendStep = 100, 100");
  // The scene is run directly and not through openPages(), so pages_ has to be set by hand. at(0)
  // throws if there is no page view, which ends the test before a null pointer is used.
  stage::run(GmHomeScene::scene());
  step(1);
  pages_ = as<PageView>(find("pageView").at(0));
  ASSERT_EQ(tags(), (std::vector{9}));
  EXPECT_EQ(pages_->page(0)->get("icon1")->tag(), 501);
  EXPECT_TRUE(pages_->page(0)->get("notopen")->isVisible());
}
