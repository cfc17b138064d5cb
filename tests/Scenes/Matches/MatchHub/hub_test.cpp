/*
 * Tests the hub of the competitions: how the buttons look, what a tap does and how an item's
 * source leads to a competition. The looks follow from the player's level and the status in the
 * response to 1026, which most screen tests replace before the hub opens. A jump asks for that
 * status first and sends the competition's own request only if it is open.
 */
#include "Control/LayerController.h"
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Goods/GoodsSources.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/MatchHub/MatchesLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/night.h"

namespace {

using namespace matchModes;
using Cover = MatchCoverVo;

class MatchHub : public HomeTest {
 protected:
  // The members are put behind the fixed fields and a comma, so at least one is needed for valid
  // JSON. The glory road is not among the fixed ones, and a response without it is a format error.
  void answerWith(const std::string& members) {
    net().answer("1026",
                 R"({"code":200,"data":{"worldRank":{},"richFamily":{},"league":null,"extend":{},)" + members + "}}");
  }
  // The level is set after the home screen has opened and before the hub is built, so the hub is
  // drawn for it.
  void openHub(int level = 46) {
    openHome();
    user().teamInfo.setLevel(level);
    tap("match001");
    step(1);
  }
  // The result is used without a check: the hub must have been opened before.
  static MatchesLayer& hub() { return *as<MatchesLayer>(LayerController::getInstance()->getMainLayerByTag(3)); }
};

TEST_F(MatchHub, AModesButtonFollowsThePlayersLevelAndTheServersStatus) {
  using Values = std::vector<std::pair<int Cover::*, int>>;
  // Fields that a case does not name keep their defaults. Some modes displace each other: a green
  // train status of 1 hides the glory road, and at level 59 a ladder status of 1 hides the nation
  // even though its own status is 2.
  const struct {
    Mode mode;
    int level;
    Values values;
    const char* looks;
    bool review = false;
  } cases[] = {{GloryRoad, 69, {}, "level"},
               {GloryRoad, 70, {}, "open"},
               {GloryRoad, 70, {}, "hidden", true},
               {GloryRoad, 70, {{&Cover::mGreenTrainStatus, 1}}, "hidden"},
               {GreenTrain, 70, {{&Cover::mGreenTrainStatus, 1}}, "open time"},
               {Ladder, 59, {{&Cover::mLadderStatus, 1}}, "level"},
               {Nation, 59, {{&Cover::mLadderStatus, 1}, {&Cover::mNationStatus, 2}}, "hidden"},
               {Nation, 50, {{&Cover::mNationStatus, 2}, {&Cover::mChampionStatus, 1}}, "open time"},
               {Integral, 1, {}, "open"},
               {Integral, 1, {{&Cover::mIntegralStatus, -1}}, "hidden"},
               {Peak, 80, {{&Cover::mOpenSeverFirstDay, 1}}, "tomorrow"},
               {Peak, 80, {{&Cover::mPeakCount, 2}, {&Cover::mCoachPeak, 1}}, "open busy time"},
               {EuroCup, 80, {}, "not open", true},
               {EuroCup, 29, {}, "level", true},
               {Tactical, 74, {{&Cover::mTacticalMatchStage, -1}}, "level"},
               {Tactical, 80, {{&Cover::mTacticalMatchStage, -1}}, "not open"},
               {Summit, 80, {}, "not open"},
               {Summit, 1, {{&Cover::mSummitSeason, 1}, {&Cover::mSummitLevel, 2}}, "open time"},
               {Qualifying, 54, {{&Cover::mQStatus, 1}}, "level time"},
               {FightSpirit, 80, {}, "hidden", true}};
  for (const auto& one : cases) {
    Cover status;
    for (const auto& [field, value] : one.values) status.*field = value;
    const Look look = lookOf(*entryOf(one.mode), {status, true, one.level, one.review});
    // The sign is used as the index, so the order has to follow its values.
    constexpr const char* kSigns[] = {"open", "level", "tomorrow", "not open"};
    const std::string looks = look.shown ? kSigns[look.sign] : "hidden";
    EXPECT_EQ(looks + (look.busy ? " busy" : "") + (look.time ? " time" : ""), one.looks) << one.mode;
    // The words for busy and time are not part of looks here, so a mode in which the assistant
    // works still counts as open.
    EXPECT_EQ(look.open, looks == "open") << one.mode;
  }
}

TEST_F(MatchHub, TheSummitShowsARedDotOnlyWhileItIsPlayed) {
  Cover status;
  status.setSummitSeason(3);
  status.setSummitWeekDay(2);
  for (const int phase : {0, 1, 2}) {
    status.setSummitStatus(phase);
    EXPECT_EQ(hasNews(Summit, status), phase == 1) << phase;
  }
}

TEST_F(MatchHub, TheTilesShowTheServersStatusAndTheSeasonCountsDown) {
  playAs(Account::Veteran);
  startClock();
  AuditUtil::getInstance()->setResFlag(1);
  // The season has 90061 seconds left, which are 1 day, 1 hour, 1 minute and 1 second. After the
  // 90 steps below less than an hour remains beyond the day, and the text changes to 59 minutes.
  answerWith(R"("gloryRoad":{"status":1},"imBoardVo":{"showStatus":-1},"toukonHeatCount":2,"coachTower":1,
                "qualifyingStatus":{"season":4,"status":1,"time":90061})");
  show(make<MatchesLayer>());
  step(1);
  EXPECT_TRUE(shows("第4赛季剩余 1天1时1分"));
  EXPECT_EQ(TipUtil::getInstance()->getLfsStatus(), 2);
  EXPECT_FALSE(has("gr001"));
  tap("lw001");
  // The tower is marked as worked on by the assistant, so the tap brings a message and not the
  // tower.
  EXPECT_TRUE(shows("助理正在"));
  for (int second = 0; second < 90; ++second) step(1);
  EXPECT_TRUE(shows("1天0时59分"));
  node<ListView>("modes")->scrollToEnd();
  EXPECT_EQ(find("placeholder").size(), 2u);
}

TEST_F(MatchHub, AResponseWithoutTheGloryRoadChangesNothing) {
  answerWith(R"("toukonHeatCount":2)");
  openHub();
  EXPECT_TRUE(shows("data format error"));
  EXPECT_FALSE(shows("本轮"));
  // With no usable status the level alone decides: at 46 one button is closed and the other open.
  EXPECT_FALSE(node<Widget>("smack001")->isTouchable()) << "below its level";
  EXPECT_TRUE(node<Widget>("wr001")->isTouchable());
}

TEST_F(MatchHub, TwoRowsOfModesAreHiddenDuringTheReviewByAnAppStore) {
  // Both flags are set before the layer is made, because its rows are put together then.
  AuditUtil::getInstance()->setResFlag(1);
  AuditUtil::getInstance()->setAuditFlag(1);
  show(make<MatchesLayer>());
  EXPECT_EQ(node<ListView>("modes")->count(), 5);
  EXPECT_FALSE(node<Widget>("ue001")->isTouchable());
}

TEST_F(MatchHub, TheStatusOfTheLadderIsLoadedAgainWhenItsButtonIsTapped) {
  openHub(60);
  // The hub was drawn with a running ladder. The changed answer reaches it only through the
  // request that the tap sends, which is why the message comes while the button stays.
  answerWith(R"("gloryRoad":{},"ladderStatus":0)");
  scrollTo("ladder", "modes");
  tap("ladder");
  step(0.3f);
  EXPECT_TRUE(shows("天梯赛已结束"));
  EXPECT_TRUE(has("ladder")) << "the response does not redraw the hub";
}

TEST_F(MatchHub, TheHubShowsTheCompetitionOfTheClubsMonth) {
  const struct {
    const char *mode, *button;
  } cases[] = {{"nation", "nation001"}, {"bestWorldCup", "bwc1"}, {"integral", "integral"}};
  for (const auto& [mode, button] : cases) {
    // Each round starts with a new club, whose month names one competition; that one takes the
    // place of the ladder.
    playAs(Account::Veteran, formatted("club.month = {mode = '%s', stage = 3}", mode));
    show(make<MatchesLayer>());
    step(0.5f);
    scrollTo(button, "modes");
    EXPECT_FALSE(has("ladder")) << mode;
  }
}

TEST(PointsMatch, OnlyARunningStageAfterTheFirstOpensAtOnce) {
  IntegralMatchVo match;
  // The first stage does not open at once even while it runs, and the second does so with status 1
  // but not with 0 or -1.
  for (const auto& [stage, status, jumps] : {std::tuple(1, 1, false), {2, 0, false}, {2, -1, false}, {2, 1, true}}) {
    match.setCurStage(stage), match.setOpenStatus(status);
    EXPECT_EQ(match.isAutoJump(), jumps) << stage << status;
  }
}

TEST_F(MatchHub, AnItemsSourceLeadsToItsCompetition) {
  openHome();
  // Set after the home screen has opened, so the 321 must have come with the response of the elite
  // day.
  onServer("club.bag[718] = 321");
  goodsSources::jump("4-2", {});
  step(1);
  EXPECT_EQ(net().count("1153"), 1);
  EXPECT_EQ(net().count("1026"), 1) << "whether it is open to him";
  EXPECT_EQ(user().teamInfo.getPrestige(), 321);
}

TEST_F(MatchHub, ACompetitionDoesNotOpenAfterThePlayerHasGoneElsewhere) {
  openHome();
  net().troubleOnce("1153", TestNet::Trouble::Lost);
  goodsSources::jump("4-2", {});
  step(0.5f);
  // The player leaves while the lost request is still waited for. Ten seconds later it has not
  // been sent again, so no page can appear over the screen he has gone to.
  press("back");
  step(10);
  EXPECT_EQ(net().count("1153"), 1);
}

TEST_F(MatchHub, AnItemsSourceDoesNotOpenWhileTheAssistantWorksThere) {
  openHome();
  // The glory road has to be there, or the response would fail before the assistant's mark is
  // looked at.
  answerWith(R"("gloryRoad":{},"coachRich":1)");
  goodsSources::jump("4-2", {});
  step(1);
  EXPECT_TRUE(shows("助理正在"));
  EXPECT_EQ(net().count("1153"), 0);
}

TEST_F(MatchHub, ACampaignDoesNotOpenWhileItsStateIsUnknown) {
  playAs(Account::Veteran);
  net().trouble("1026", TestNet::Trouble::Refused);
  openHub(80);
  scrollTo("ta001", "modes");
  press("ta001");
  // One request is sent by the opening hub and one by the tap. As both are refused, nothing opens.
  EXPECT_EQ(net().count("1026"), 2);
  EXPECT_FALSE(LayerController::getInstance()->getCurSubLayer());
}

TEST_F(MatchHub, ALessonDoesNotPointAtTheHubOnTheWayToAnItemsSource) {
  openHome();
  user().setHelpStep(17);
  NewbieHelper::getInstance()->setHelpStep(17);
  goodsSources::jump("4-2", {});
  step(1);
  EXPECT_EQ(net().count("1153"), 1);
  EXPECT_FALSE(has("here"));
}

TEST_F(MatchHub, TheSourceOfAnItemLeadsToTheHubIfItsCompetitionIsClosed) {
  answerWith(R"("openSeverFirstDay":1,"gloryRoad":{})");
  openHome();
  // At level 80 it is the server's first day, not the level, that keeps the competition closed.
  user().teamInfo.setLevel(80);
  goodsSources::jump("4-5", {});
  step(1);
  EXPECT_EQ(LayerController::getInstance()->getCurLayer(), &hub());
}

TEST_F(MatchHub, QualifyingNeedsItsLevelAndASeasonThatIsNotBeingSettled) {
  net().answer("2278", R"({"code":200,"data":{"settlement":1}})");
  openHub();
  hub().jumpToTag(Qualifying);
  EXPECT_EQ(net().count("2278"), 0);
  user().teamInfo.setLevel(55);
  hub().jumpToTag(Qualifying);
  // The second jump comes while the first waits for its answer and must not send another request.
  // At level 46, before, none was sent at all.
  hub().jumpToTag(Qualifying);
  step(0.3f);
  EXPECT_EQ(net().count("2278"), 1);
  EXPECT_TRUE(shows("赛季正在结算"));
}

TEST(HaomenEntrance, TheStateOfAnEliteDayDecidesItsScreen) {
  // Status 0 leads to the entrance and 2 to the result, whatever the matches say. During the day
  // the last match decides: only status 3 with an event opens the page, and all else, an empty
  // list included, opens the map.
  const struct {
    int day, match, event;
    const char* screen;
  } cases[] = {{0, 3, 1, "NewMatchesHaomenLayer"}, {2, 3, 1, "NewHaomenResult"},  {1, 0, 0, "NewHaomenMapPage"},
               {1, 3, 0, "NewHaomenMapPage"},      {1, 2, 1, "NewHaomenMapPage"}, {1, 3, 2, "NewHaomenPage"}};
  for (const auto& one : cases) {
    NewHaomenEnterCbVo day;
    day.setDayStatus(one.day);
    const auto last = make<NewHaomenMatchListVo>();
    last->setMatchStatus(one.match);
    last->setMatchEventStatus(one.event);
    if (one.match) {
      // The blank match has the higher key but is put in first. The expected screens follow from
      // the other one, so the last match is the one added last, not the one with the highest key.
      day.matchListDic.set(9, make<NewHaomenMatchListVo>());
      day.matchListDic.set(2, last);
    }
    EXPECT_STREQ(HaomenEntrance::screenOf(day), one.screen);
  }
}

}  // namespace
