/*
 * Walks through the screens of two cups against a test server, then pins down the rules they
 * follow. The walks set the clock, give the server a state through a short script, open a screen
 * and count requests by command number, which shows when a page is loaded again and which day or
 * group it asks for. The rule tests mostly use fixed JSON answers or call the caption, tab and
 * prize functions directly. Clock and answers are shared state, so they have to be set before the
 * screen that depends on them is opened.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Model/Countries/CupFinals/CsFinalModel.h"
#include "Model/Countries/CupFinals/StarsFinalModel.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Countries/CupFinals/CsFinalLayer.h"
#include "Scenes/Countries/CupFinals/FinalAwards.h"
#include "Scenes/Countries/CupFinals/FinalsHome.h"
#include "Scenes/Countries/CupFinals/FinalsKnockOut.h"
#include "Scenes/Countries/CupFinals/StarsFinalLayer.h"
#include "Scenes/Countries/CupFinals/StarsMatchViewLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/clock.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/driver/night.h"

namespace {

struct FinalsWalk : CupWalk {
  void enter(const char* screen, const std::string& prepare) {
    goHome(prepare);
    openScreen(screen);
    step(0.5f);
  }
};

TEST_F(FinalsWalk, TheEuroCupIsFollowedFromTheGroupsToTheFinal) {
  setTime("2026-03-04 21:00:00");
  enter("CsFinalLayer", "club.finals.euro = 7");
  EXPECT_FALSE(canTap("day after"));
  press("day before");
  EXPECT_EQ(sent("1393", "matchDay"), "6");
  EXPECT_TRUE(shows(texts::cseurocup("finallevel2")));
  watch("replay");
  ASSERT_TRUE(waitFor("stages"));
  EXPECT_EQ(net().count("1393"), 1) << "the screen keeps the chosen day";

  press("stages");
  EXPECT_EQ(sent("1395", "group"), "1");
  EXPECT_EQ(text("score"), "1:2");
  EXPECT_EQ(text("champion"), text("visiting"));
  picture("euro-final.png");
  press("finallevel1");
  press("groups");
  turnWheel("group wheel", 1);
  EXPECT_EQ(sent("1395", "group"), "2");
  watch("open");
  ASSERT_TRUE(waitFor("finallevel1"));
  // Groups 1 and 2 make the two requests; coming back from the opened match adds none.
  EXPECT_EQ(net().count("1395"), 2);

  press("xiaozu");
  // The group picked on the wheel carries over to this page, which therefore asks for 2 at once.
  EXPECT_EQ(sent("1394", "group"), "2");
  press("sc");
  press("week 1");
  EXPECT_EQ(node<FixtureList>("fixtures")->fixtures().at(0).stage.level, 1);
  watch("replay");
  ASSERT_TRUE(waitFor("taotai"));
  press("btn_text_jl");
  EXPECT_TRUE(shows(texts::cseurocup("finalrank1")));
  press("back");
  press("taotai");
  press("xiaozu");
  EXPECT_EQ(net().count("1394") + net().count("1395"), 3);
  press("back");
  press("back");
  EXPECT_FALSE(has("stages"));
}

// Unlike the euro cup's, these pages load again on return from a match: 1546 is sent on opening
// and after the viewed match, 1545 on opening and after the replay. A trip to the awards reloads
// the home page but not the knock-out page.
TEST_F(FinalsWalk, TheStarsLeaguesPagesAreLoadedAgainWhenThePlayerComesBack) {
  setTime("2026-03-04 21:00:00");
  enter("StarsFinalLayer", "club.finals.stars = 6");
  press("btn_text_jl");
  press("back");
  EXPECT_EQ(sent("1544", "matchDay"), "6") << "the day that was shown";
  press("stages");
  EXPECT_EQ(text("champion"), text("visiting"));
  press("btn_text_jl");
  press("back");
  EXPECT_EQ(net().count("1546"), 1) << "not from the awards";
  press("finallevel1");
  const std::string first = text("tie 1");
  press("groups");
  turnWheel("group wheel", 1);
  EXPECT_NE(text("tie 1"), first);
  EXPECT_EQ(net().count("1546"), 1) << "the response had both halves";
  press("groups");
  press("open");
  EXPECT_EQ(text("team score"), "3:0");
  watch("view");
  ASSERT_TRUE(waitFor("team score"));
  press("back");
  EXPECT_EQ(net().count("1546"), 2);
  press("xiaozu");
  press("sc");
  picture("stars-groups.png");
  press("replay");
  press("back");
  EXPECT_EQ(net().count("1545"), 2);
}

TEST_F(FinalsWalk, TheDaysResultsAppearWithoutATap) {
  // The three times lie before the results, just after they are loaded, and at a further load that
  // the test catches halfway.
  const struct {
    const char *screen, *page, *before, *after, *later;
  } cups[] = {{"CsFinalLayer", "1393", "19:50:00", "20:01:20", "20:16:20"},
              {"StarsFinalLayer", "1544", "18:50:00", "19:06:20", "19:11:20"}};
  for (const auto& [screen, page, before, after, later] : cups) {
    const std::string today = "2026-03-04 ";
    setTime(today + before);
    enter(screen, "club.finals.euro = 3 club.finals.stars = 3");
    EXPECT_EQ(text("score"), "<;");
    leapTo(*this, today + after);
    EXPECT_NE(text("score"), "<;");
    // Answers are held back so that the tap on the day before falls between a request and its
    // answer; the late answer must not replace the chosen day 2.
    net().hold();
    leapTo(*this, today + later);
    press("day before");
    net().release();
    step(1);
    EXPECT_EQ(sent(page, "matchDay"), "2") << "also while the results are being loaded";
    const std::string day = text("match day");
    leapTo(*this, today + "20:31:20");
    EXPECT_EQ(text("match day"), day);
  }
}

TEST_F(FinalsWalk, AMatchOfTheStarsLeagueBeginsInTheEvening) {
  setTime("2026-03-04 19:00:00");
  enter("StarsFinalLayer", "club.finals.stars = 3");
  press("schedule");
  EXPECT_TRUE(shows(texts::stars("match_type1")));
  tapAt({320, 20});
  step(0.2f);
  press("replay");
  EXPECT_EQ(text("team score"), "<;");
  EXPECT_TRUE(shows("0分5"));
  EXPECT_FALSE(canTap("view"));
  SchedulerUtil::getInstance()->start();
  // The countdown shows fifty-odd seconds, so after 62 it has run out, yet the count is still the
  // one from opening; the request for the result follows within the next ten seconds.
  step(62);
  EXPECT_EQ(net().count("1547"), 1);
  step(10);
  EXPECT_EQ(net().count("1547"), 2);
  EXPECT_TRUE(canTap("view"));
  step(130);
  const int requestsBefore = net().count("1547");
  step(30);
  EXPECT_EQ(net().count("1547"), requestsBefore) << "all have begun";
}

TEST_F(FinalsWalk, ALateResultIsPolledForAboutAMinute) {
  setTime("2026-03-04 21:00:00");
  goHome("club.finals.stars = 3");
  // Remaining time 0 with match id 0 is a match that is due but has no result yet, the case that
  // keeps the screen asking.
  answerWith(1547, R"({"teamList":[{"type":1,"remaingTime":0,"matchId":0}]})");
  LayerController::getInstance()->pushSubLayer(make<StarsMatchViewLayer>(10010020));
  step(25);
  EXPECT_EQ(net().count("1547"), 3);
  step(200);
  // Three requests in 25 seconds would be over twenty in 225 at the same pace, so fewer than ten
  // shows that the asking dies down.
  EXPECT_LT(net().count("1547"), 10);
}

TEST_F(FinalsWalk, TheNewDaysMatchesAreShownAfterANight) {
  for (const char* screen : {"CsFinalLayer", "StarsFinalLayer"}) {
    setTime("2026-03-04 10:00:00");
    enter(screen, "club.finals.euro = 3 club.finals.stars = 3");
    const std::string day = text("match day");
    passMidnight(*this);
    step(1);
    EXPECT_NE(text("match day"), day) << screen;
  }
}

TEST_F(FinalsWalk, AClubWithoutAGroupSeesTheFirstOne) {
  const struct {
    const char* screen;
    int info;
    const char *groups, *knockOut;
  } cups[] = {{"CsFinalLayer", 1392, "1394", "1395"}, {"StarsFinalLayer", 1543, "1545", "1546"}};
  for (const auto& cup : cups) {
    goHome("club.finals.euro = 2 club.finals.stars = 2");
    // The script takes the server's own answer and changes only the two group members to 0, so all
    // else in it fits the prepared state. It has to be in place before the screen is opened.
    answerWith(cup.info, onServer(formatted("(function(data) data.groupGroup, data.elGroup = 0, 0 return data end)"
                                            "(ask(%d, {}))",
                                            cup.info))
                             .toStyledString());
    openScreen(cup.screen);
    step(0.5f);
    press("stages");
    EXPECT_EQ(sent(cup.groups, "group"), "1");
    press("taotai");
    EXPECT_NE(sent(cup.knockOut, "group"), "0");
  }
}

using FinalsRules = ModelTest;

TEST_F(FinalsRules, EachCupHasItsOwnNamesAndTabsForItsLevels) {
  const auto key = [](const char* name) { return texts::cseurocup(name); };
  const std::string round = key("finallevel0") + "B" + key("finallun3");
  // The stars' captions end one level earlier: level 6 is finallevel3 on tab 3 there, but
  // finallevel2 on tab 2 in the euro cup, which goes on to level 7. A level without a caption of
  // its own falls back to tab 1.
  const struct {
    int level;
    std::string euro, stars;
    int euroTab, starsTab;
  } levels[] = {{0, "", "", 1, 1},
                {3, round, round, 1, 1},
                {4, key("finallevel4"), key("finallevel1"), 1, 1},
                {5, key("finallevel5"), key("finallevel2"), 1, 2},
                {6, key("finallevel2"), key("finallevel3"), 2, 3},
                {7, key("finallevel3"), "", 3, 1},
                {8, "", "", 1, 1}};
  for (const auto& [level, euro, stars, euroTab, starsTab] : levels) {
    EXPECT_EQ(levelCaption(kEuroFinals, 2, level), euro) << level;
    EXPECT_EQ(levelCaption(kStarsFinals, 2, level), stars) << level;
    EXPECT_EQ(FinalsKnockOut::tabOf(kEuroFinals, level), euroTab) << level;
    EXPECT_EQ(FinalsKnockOut::tabOf(kStarsFinals, level), starsTab) << level;
  }
}

TEST_F(FinalsRules, TheResultsOfAnEveningAreLoadedAtTheTimesOfTheirCup) {
  // Each moment stands for a window from ten seconds before it to twenty after. At 20:15:00 the
  // window holds a load of the euro cup; at 20:15:40 it begins at 20:15:30, when that load is
  // past, so no request is expected. The euro column counts 1394 alone.
  const struct {
    const char* time;
    int level, euro, starsGroups, starsKnockOut;  // the last three: number of requests
  } moments[] = {{"19:40:00", 3, 0, 1, 0}, {"19:59:59", 3, 1, 1, 0}, {"19:59:59", 4, 1, 0, 0}, {"19:35:00", 5, 0, 0, 1},
                 {"19:40:00", 5, 0, 0, 0}, {"19:20:00", 6, 0, 0, 1}, {"19:25:00", 6, 0, 0, 0}, {"19:00:00", 7, 0, 0, 0},
                 {"20:15:00", 5, 1, 0, 0}, {"20:15:40", 5, 0, 0, 0}, {"21:15:00", 5, 0, 0, 0}};
  for (const auto& [time, level, euro, starsGroups, starsKnockOut] : moments) {
    // Returns how many requests a jump of the server time sets off. The first count is taken after
    // the screen has opened, so the opening request is left out. The clock is set again in each
    // call because the call before moved the server time on by 30 seconds.
    const auto requestsAt = [&, at = std::string("2026-03-04 ") + time](const char* command, const Ref<Layer>& home) {
      setTime(at);
      long long& server = SchedulerUtil::getInstance()->serverTime;
      server = wallClock::seconds() - 10;
      show(home);
      step(0.5f);
      const int before = net().count(command);
      server += 30;
      step(1);
      return net().count(command) - before;
    };
    const FinalsStage stage{level, 1, 1};
    EXPECT_EQ(requestsAt("1394", make<CsFinalXiaozuHome>(stage)), euro) << time << " " << level;
    EXPECT_EQ(requestsAt("1545", make<StarsFinalXiaozuHome>(stage)), starsGroups) << time << " " << level;
    EXPECT_EQ(requestsAt("1546", make<StarsFinalXiaozuHome>(stage)), starsKnockOut) << time << " " << level;
  }
}

TEST_F(FinalsRules, AGoallessMatchIsShownDifferentlyOnEachScreen) {
  // No score members are given, so the goals are 0:0, while match id 7 marks a match that exists.
  const std::string match = R"({"matchId":7,"homeName":"a","visitingName":"b","timeWeek":1})", list = "[" + match + "]";
  for (const char* command : {"1392", "1543"}) answerWith(command, R"({"timeWeek":1,"matchList":)" + list + "}");
  answerWith(1394, R"({"rankList":[],"finalMatchList":[{"matchLevel":1,"matchList":)" + list + "}]}");
  answerWith(1545, R"({"rankList":[],"finalMatchList":)" + list + "}");
  answerWith(1395, R"({"elMatch":{},"semiMatch":{},"finalvo":)" + match + "}");
  answerWith(1546, R"({"elMatch1":{},"elMatch2":{},"semiMatch":{},"finalvo":)" + match + "}");
  // Joins the score and the state of its button into one string: " dead" is added when the button,
  // called replay on some screens and view on others, can't be touched.
  const auto shownIn = [&](const Ref<Layer>& screen, bool fixtures) {
    show(screen);
    if (fixtures) screen->find<GroupTabs>("group tabs")->select(GroupTabs::kFixtures);
    step(0.5f);
    return text("score") + (node<Widget>(has("replay") ? "replay" : "view")->isTouchable() ? "" : " dead");
  };
  EXPECT_EQ(shownIn(make<CsFinalLayer>(), false), "0:0");
  EXPECT_EQ(shownIn(make<StarsFinalLayer>(), false), "<;");
  EXPECT_EQ(shownIn(make<CsFinalXiaozuHome>(FinalsStage{1, 1, 1}), true), "0:0");
  EXPECT_EQ(shownIn(make<StarsFinalXiaozuHome>(FinalsStage{1, 1, 1}), true), "0:0");
  EXPECT_EQ(shownIn(make<CsFinalXiaozuHome>(FinalsStage{7, 1, 1}), false), "<; dead");
  EXPECT_EQ(shownIn(make<StarsFinalXiaozuHome>(FinalsStage{6, 1, 1}), false), ";<");
}

TEST_F(FinalsRules, AResponseOfTheFinalsWithoutItsListFails) {
  // The euro cup needs a real list, while the stars' cup also accepts null but refuses another
  // type such as 0. The match day is 3 even after a failure, so a failed model may be partly
  // filled.
  const struct {
    int command;
    const char* data;
    bool succeeds;
  } answers[] = {{1392, R"({"matchDay":3})", false},
                 {1392, R"({"matchDay":3,"matchList":null})", false},
                 {1543, R"({"matchDay":3,"matchList":null})", true},
                 {1543, R"({"matchDay":3,"matchList":0})", false}};
  for (const auto& [command, data, succeeds] : answers) {
    answerWith(command, data);
    const Ref<FinalsModel> model = command == 1392 ? Ref<FinalsModel>(ask(&CsFinalModel::recentInfo))
                                                   : Ref<FinalsModel>(ask(&StarsFinalModel::recentInfo));
    EXPECT_EQ(model->getCode(), succeeds ? 200 : 0) << data;
    EXPECT_EQ(model->getMatchDay(), 3);
  }
  answerWith(1546, R"({"elMatch1":{"matchvo1":{"matchId":4},"matchvo3":{}},"elMatch2":{},"semiMatch":{}})");
  const auto stars = carryOut(&StarsFinalModel::taotaiInfo);
  EXPECT_EQ(stars->elMatchDic.keys(), (std::vector<long long>{1}));
  EXPECT_EQ(stars->elMatchDic.at(1)->keys(), (std::vector<long long>{1})) << "two members: the third is not read";
}

TEST_F(FinalsRules, PrizesForBandsOfRanksHaveTheirOwnTitlesAndPictures) {
  // The dictionary counts from 0 in list order, so the empty third prize is at key 2 and has only
  // default values.
  for (const int command : {1396, 1549}) answerWith(command, R"({"awardList":[{"topRank":1},{"topRank":5},{}]})");
  const auto euro = carryOut(&CsFinalModel::award);
  EXPECT_EQ(CsFinalAwardLayer::band(*euro->awardDic.at(0)).title, texts::cseurocup("finalrank1"));
  EXPECT_EQ(CsFinalAwardLayer::band(*euro->awardDic.at(1)).picture, "cseu_award4.png");
  PeakAwardVo last = *carryOut(&StarsFinalModel::award)->awardDic.at(2);
  EXPECT_EQ(StarsFinalAwardLayer::band(last).titlePicture, "st_rank_2_3.png");
  EXPECT_EQ(StarsFinalAwardLayer::band(last).picture, "");
  last.setId(8);
  EXPECT_EQ(StarsFinalAwardLayer::band(last).titlePicture, "");
  EXPECT_EQ(CsFinalAwardLayer::band(last).title, texts::cseurocup("finalrank7"));
}

}  // namespace
