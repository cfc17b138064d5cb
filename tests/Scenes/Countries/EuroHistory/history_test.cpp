/*
 * Plays the history cup through its screens against a prepared club and checks the requests that
 * go out, the texts that come up and the state that remains. The walks share one path: a statement
 * prepares the club, the categories are opened from the hub or from home, and a category is
 * entered or its matches are played. Behind them the wheel's angles are checked as plain
 * arithmetic, and prepared responses are given to the models without a screen.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Model/Countries/EuroHistory/CsHistoryInfoModel.h"
#include "Model/Countries/EuroHistory/CsStartGloryModel.h"
#include "Model/Countries/EuroHistory/CseuHistoryPveModel.h"
#include "Scenes/Countries/EuroHistory/CsLotteryLayer.h"
#include "Scenes/Countries/EuroHistory/HistoryMatch.h"
#include "engine/audio/audio.h"
#include "engine/ui/scroll.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/ladder_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kHistory{{.name = "euro history",
                         .start = STARTS(startCSEUHistoryMatch(screen, 7, 1108, done)),
                         .command = 1373,
                         .parameters = R"({"matchId":"7"})",
                         .native = R"({"count":10,"sumCount":30,$playback})",
                         .shows = "10"}};

struct HistoryWalk : LadderWalk {
  void enter(const std::string& prepare) {
    enterHub("CsEuroCupLayer", prepare);
    press("history");
  }
  // A failed ASSERT in here leaves only this helper, so the calling test still runs on.
  void play() {
    press("play");
    for (const char* button : {"tiaoguo000", "result jieshu000"}) {
      ASSERT_TRUE(waitFor(button, 30));
      press(button);
    }
    step(1);
  }
  // Counts from 0, while the ids of the categories count from 1: page 1 is category 2.
  int page() { return node<PageView>("pages")->current(); }
};

TEST_F(HistoryWalk, ACategoryIsWonMatchByMatchAndBringsADraw) {
  enter("club.euroHistory.open = 1 club.euroHistory.draws = 0");
  press("enter");
  EXPECT_EQ(sent("1372", "categoryId"), "1");
  picture("history-match.png");
  // Entering has put the matches on the pages. Match 1 is on page 0 and is asked for as 11, match
  // 4 is on page 3 and is asked for as 14; the page has moved on by itself after each victory.
  for (int match = 1; match <= 4; ++match) {
    EXPECT_EQ(page(), match - 1);
    play();
    EXPECT_EQ(sent("1373", "matchId"), std::to_string(10 + match));
  }
  EXPECT_TRUE(shows(texts::cseurocup("historyTip1", "雏鹰之夏")));
  press("ok");
  EXPECT_EQ(page(), 1) << "the next category is open";

  press("lottery");
  press("draw");
  step(4.5f);
  // The club began with 0 draws, so the one used here came with the won category, and the count is
  // back at 0.
  EXPECT_EQ(text("draws left"), texts::worldcup("leftCount", 0));
  ASSERT_TRUE(has("ok") || has("close"));
  press(has("ok") ? "ok" : "close");
  press("draw");
  EXPECT_TRUE(shows(texts::worldcup("notEnoughCont")));
  EXPECT_EQ(net().count("1375"), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(HistoryWalk, TheCategoryThatAnArrowOrAFlickBringsIsChallenged) {
  for (const bool flicks : {false, true}) {
    enter("club.euroHistory.open, club.euroHistory.current = 2, 0");
    EXPECT_EQ(page(), 1);
    const Node* pages = node("pages");
    // A drag of 200 to the right brings the page before, like the arrow: from page 1 to page 0,
    // hence category 1.
    if (flicks)
      dragAt(pages->toWorld(pages->size().middle()), {200, 0}, 0.1f);
    else
      tap("earlier");
    step(0.2f);
    press("enter");
    EXPECT_EQ(sent("1372", "categoryId"), "1") << flicks;
  }
}

TEST_F(HistoryWalk, ALostMatchEndsTheCategoryAndAnotherChallengeIsBought) {
  // One challenge is left and the prepared score is a defeat, so a single match uses up the last
  // challenge.
  enter("club.euroHistory.open = 2 club.euroHistory.left = 1 club.euroHistory.score = '1:2'");
  EXPECT_EQ(page(), 1);
  press("later");
  step(1);
  press("enter");
  EXPECT_TRUE(shows(texts::cseurocup("historyTip", "黄金一代"))) << "the category before it has to be won first";
  press("earlier");
  step(1);
  press("enter");
  const std::string music = audio::music();
  play();
  EXPECT_EQ(audio::music(), music);
  EXPECT_TRUE(shows(texts::cseurocup("historyTip2", "黄金一代", "小组赛")));
  press("ok");
  EXPECT_FALSE(canTap("enter"));
  press("buy");
  press("ok");
  EXPECT_TRUE(canTap("enter") && !canTap("buy"));
  expectSameAfterNewLogin(*this);
}

TEST_F(HistoryWalk, TheButtonsLoadWhatCouldNotBeLoadedBefore) {
  enter("club.euroHistory.open = 1 club.euroHistory.draws = 1 club.euroHistory.score = '1:2'");
  press("enter");
  play();
  // The categories are loaded again when the result is confirmed, so the refusal has to be set
  // before that tap. The button that otherwise starts a match then loads them.
  net().troubleOnce("1371", TestNet::Trouble::Refused);
  press("ok");
  EXPECT_FALSE(has("enter"));
  press("play");
  EXPECT_TRUE(has("enter"));

  net().troubleOnce("1374", TestNet::Trouble::NoConnection);
  LayerController::getInstance()->pushSubLayer(make<CsLotteryLayer>());
  step(0.5f);
  // The first touch makes up for the failed 1374; while the draws are unknown, the wheel must not
  // claim that there are none. The second tap draws, so a single 1375 goes out.
  touch("draw");
  EXPECT_FALSE(shows(texts::worldcup("notEnoughCont")));
  press("draw");
  EXPECT_EQ(net().count("1375"), 1);
}

TEST_F(HistoryWalk, TheCategoriesAreLoadedAgainWithoutATapAfterARefusal) {
  goHome("club.euroHistory.open = 1 club.euroHistory.score = '1:2'");
  openScreen("CsHistoryLayer");
  step(1);
  press("enter");
  play();
  net().troubleOnce("1371", TestNet::Trouble::Refused);
  press("ok");
  EXPECT_FALSE(has("enter"));
  step(12);
  EXPECT_TRUE(has("enter"));
}

TEST_F(HistoryWalk, TheChosenCategoryStaysOnTheReturnFromTheWheel) {
  enter("club.euroHistory.open = 3");
  press("earlier");
  step(1);
  press("lottery");
  press("back");
  EXPECT_EQ(page(), 1);
  press("enter");
  EXPECT_EQ(sent("1372", "categoryId"), "2");
}

TEST_F(HistoryWalk, ADrawCountsEvenIfTheWheelIsLeftAndCanBeRepeatedAfterAFailure) {
  goHome("club.euroHistory.draws = 3");
  openScreen("CsHistoryLayer");
  step(1);
  press("lottery");
  net().trouble("1375", TestNet::Trouble::Refused);
  press("draw");
  // Trouble set this way lasts until it is taken back, unlike troubleOnce, so without this line
  // the second draw would fail too.
  net().trouble("1375", TestNet::Trouble::None);
  press("draw");
  press("back");
  EXPECT_EQ(net().count("1375"), 2);
  expectSameAfterNewLogin(*this);
}

TEST(EuroWheel, EveryDrawStopsTheWheelAtItsPrize) {
  // Adds up the wheel's total angle over several draws, as each turn starts from the end of the
  // one before. Prizes are 30 degrees apart and number 1 stops at 165: number 4 stops at 165 - 90
  // = 75, and both 12 and 0 stop at 195, so 0 shares the place of 12.
  std::optional<int> before;
  float turned = 0;
  for (const int sort : {1, 4, 12, 0, 7}) {
    const CsLotteryLayer::Turn turn = CsLotteryLayer::turnTo(sort, before);
    turned += 360 + turn.third + turn.fourth;
    before = turn.end;
    EXPECT_EQ((static_cast<int>(turned) - 165 + 30 * (sort - 1)) % 360, 0) << sort;
  }
}

using HistoryResponses = ModelTest;

TEST_F(HistoryResponses, TheCurrentCategoryIsTheStartedOneOrElseTheLastOpenOne) {
  // A status of 1 goes before an open lock: category 2 is current although 3 is open behind it.
  // Without a started one the last open entry counts, here 3, and of two started ones the later.
  // An empty list gives zeros.
  const struct {
    const char* list;
    int category, match, status;
  } cases[] = {{R"([{"categoryId":1,"lockStatus":1},{"categoryId":2,"status":1,"matchId":23},
                    {"categoryId":3,"lockStatus":1}])",
                2, 23, 1},
               {R"([{"categoryId":1,"lockStatus":1},{"categoryId":3,"lockStatus":1}])", 3, 0, 0},
               {R"([{"categoryId":1,"status":1},{"categoryId":2,"status":1}])", 2, 0, 1},
               {"[]", 0, 0, 0}};
  for (const auto& [list, category, match, status] : cases) {
    answerWith(1371, std::string(R"({"list":)") + list + "}");
    const auto model = carryOut(&CsHistoryInfoModel::getHistoryInfo);
    EXPECT_EQ(std::tuple(model->getCurCategoryId(), model->getCurMatchId(), model->getMatchStatus()),
              std::tuple(category, match, status))
        << list;
  }
  answerWith(1371, "{}");
  EXPECT_EQ(ask(&CsHistoryInfoModel::getHistoryInfo)->getMsg(), "list error");
}

TEST_F(HistoryResponses, TheResponseToAMatchSaysHowTheCupGoesOn) {
  net().answer("1373", matchAnswer(R"({"count":10,"nextMatchId":12,"nextCategoryId":2,"status":1,"sumCount":30,
      "score":3,"integral":4,"privilege":5,"leagueRank":6,"nickName":"蓝鲸",$playback})"));
  const auto match = carryOut(&CseuHistoryPveModel::match, 11, 1);
  EXPECT_EQ(std::tuple(match->getNextMatchId(), match->getMatchStatus(), match->getScore(), match->getIntegral(),
                       match->getPrivilege(), match->getLeagueRank(), match->getNickName()),
            std::tuple(12, 1, 3, 4, 5, 6, "蓝鲸"));
}

TEST_F(HistoryResponses, AMatchCanBeStartedWithoutTheOpponentsEleven) {
  net().answer("1373", matchAnswer(R"({"count":10,"nextMatchId":12,"nextCategoryId":2,"status":1,"sumCount":30,
                                       $playback})"));
  const auto match = carryOut(&CsStartGloryModel::match, 11);
  EXPECT_EQ(sent("1373", "matchId"), "11");
  EXPECT_EQ(std::tuple(match->gains.props, match->getNextMatchId(), match->getNextCategoryId(), match->getStatus(),
                       match->getSumCount()),
            std::tuple(10, 12, 2, 1, 30));
  EXPECT_TRUE(match->isPlayable());
  EXPECT_EQ(match->lead(), 1);
  EXPECT_EQ(match->away.players.count(), 0);
  answerWith(1373, R"({"count":10})");
  EXPECT_FALSE(ask(&CsStartGloryModel::match, 11)->isPlayable());
}

}  // namespace
