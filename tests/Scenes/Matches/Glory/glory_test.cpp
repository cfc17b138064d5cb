// Both glory roads, as a player takes them.
#include "Control/Doors.h"
#include "Model/Matches/Glory/GloryPveModel.h"
#include "Scenes/Matches/Glory/GloryLayer.h"
#include "Scenes/Matches/Glory/GloryNewLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

class Glory : public HomeTest {
 protected:
  void open(const std::string& club = "") {
    // The test's own script comes last, so it can replace the 100 stamina that the expected
    // amounts start from.
    playAs(Account::Veteran, "club.tili = 100 " + club);
    show(make<GloryNewLayer>());
    step(0.3f);
  }
  void openFromHome(const std::string& club) {
    playAs(Account::Veteran, "club.tili = 100 " + club);
    Launcher::useScript();
    openHome();
    // This raises the level in the client's data only, after the home screen has been opened; the
    // server's club keeps its own.
    user().teamInfo.setLevel(70);
  }
  std::string pictureIn(const std::string& whole, const char* name) {
    return part<ImageView>(whole, name)->pictureName();
  }
  // The skip button has to be pressed before the result can be left, and both appear with a delay.
  // If one does not come, the ASSERT leaves this method but not the test.
  void watchMatch() {
    ASSERT_TRUE(waitFor("tiaoguo000", 5));
    press("tiaoguo000");
    ASSERT_TRUE(waitFor("jieshu000", 5));
    press("jieshu000");
    step(1);
  }
  static int stamina() { return user().teamInfo.getTili(); }
  std::string parameters(const std::string& command) {
    // The token and the user id go along with the requests, so they are removed from a copy to
    // compare just what belongs to the command.
    Json::Value sent = net().last(command);
    for (const char* common : {"token", "uid"}) sent.removeMember(common);
    return compactJson(sent);
  }
};

TEST_F(Glory, WinningTheLitStageOpensTheNextAndAFinishedChapterIsClaimed) {
  openFromHome("");
  press("match001");
  step(1);
  scrollTo("gr001", "modes");
  press("gr001");
  EXPECT_TRUE(shows("(11/12)"));
  press("kaishi");
  press("btn_tiaozhan");
  EXPECT_TRUE(shows("每场消耗体力：10"));
  // The second stage is not lit yet, so pressing it must not send a request for its details.
  pressIn("level_2", "btn");
  EXPECT_EQ(net().count("1693"), 0);
  pressIn("level_1", "btn");
  EXPECT_TRUE(shows("揭幕之战"));
  const int books = onServer("count(706)").asInt();
  press("kaishi");
  EXPECT_EQ(net().last("1694")["matchId"], "440001");
  watchMatch();
  EXPECT_EQ(onServer("count(706)"), books + 1) << "the stage's reward";
  // The stage costs 10 of the 100 stamina.
  EXPECT_TRUE(shows("当前体力：90"));
  EXPECT_EQ(pictureIn("level_1", "img_title"), "gl_title1_1.png");
  EXPECT_EQ(pictureIn("level_2", "img_title"), "gl_icon_4.png");
  // The light lies outside the stage's node, so the button's position inside that node is added to
  // the node's own, and then 30 upwards.
  EXPECT_EQ(node("light")->position(), node("level_2")->position() + part("level_2", "btn")->position() + (Vec{0, 30}));

  press("reset");
  press("ok");
  EXPECT_EQ(part("img_panel_bg3", "label_award_per")->color(), colors::green);
  const auto coin = user().teamInfo.getCoin();
  pressIn("img_panel_bg3", "btn_lingqu");
  EXPECT_EQ(parameters("1695"), R"({"bossCategory":"3","matchType":"0"})");
  EXPECT_EQ(user().teamInfo.getCoin(), coin + 50000);
  EXPECT_FALSE(part("img_panel_bg3", "btn_lingqu")->isTouchable());
  // One finished chapter is still unclaimed here, so the status stays 1 until the second claim
  // below.
  EXPECT_EQ(TipUtil::getInstance()->getStoryStatus(), 1);
  pressIn("img_panel_bg2", "btn_lingqu");
  EXPECT_EQ(TipUtil::getInstance()->getStoryStatus(), 0);
}

TEST_F(Glory, AWonStageIsNotOfferedAgainAfterALostResponse) {
  openFromHome("merge(club.glory, {at = 1})");
  openScreen("GloryNewLayer");
  step(1);
  press("tiaozhan");
  // The server plays the match and takes the stamina, and just its response is lost. The map
  // therefore has to show the stage as won and 90 stamina, not offer it again.
  net().troubleOnce("1694", TestNet::Trouble::Lost);
  press("kaishi");
  step(2);
  ASSERT_TRUE(has("level_1")) << "the map";
  EXPECT_EQ(pictureIn("level_1", "img_title"), "gl_title1_1.png");
  EXPECT_EQ(stamina(), 90);
}

TEST_F(Glory, AnEventOpensTheStageThatThePlayerChooses) {
  // Keeping is sent as status 2 and leads to stage 440004, exchanging as status 1 and leads to
  // 440005. The club is set up again for each choice, as an event once decided could not be
  // decided differently.
  for (const auto& [choice, status, stage] : {std::tuple{"keep", "2", "440004"}, {"exchange", "1", "440005"}}) {
    open("merge(club.glory, {story = 2, line = 1, at = 3, cleared = {1, 2}})");
    EXPECT_TRUE(shows("每场消耗体力：15"));
    EXPECT_EQ(pictureIn("line2_1", "bg"), "gl_line_2.png");
    EXPECT_EQ(pictureIn("line3_2", "bg"), "gl_line_1.png");
    EXPECT_EQ(part("level_9", "img_title")->position().y, -82);
    press("tiaozhan");
    press(choice);
    EXPECT_EQ(net().last("1700")["status"], status);
    press("tiaozhan");
    EXPECT_EQ(net().last("1693")["id"], stage);
  }
}

TEST_F(Glory, OnlyABeatenBossIsSweptUntilTheStaminaIsGone) {
  open();
  press("kaishi");
  pressIn("panel_1", "btn_saodang");
  EXPECT_TRUE(shows("才能扫荡"));
  EXPECT_EQ(net().count("1964"), 0);
  const auto coin = user().teamInfo.getCoin();
  pressIn("panel_2", "btn_saodang");
  EXPECT_EQ(stamina(), 50);
  EXPECT_EQ(user().teamInfo.getCoin(), coin + 15000);
  // The rows of a sweep come in one after another: one is there at once and all five after four
  // more seconds.
  EXPECT_EQ(node<ListView>("listView")->count(), 1);
  step(4);
  EXPECT_EQ(node<ListView>("listView")->count(), 5);
  press("btn_saodang");
  EXPECT_EQ(parameters("1964"), R"({"bossCategory":"2","matchType":"0"})");
  EXPECT_EQ(net().count("1692"), 1);
  // Two sweeps at 50 have used up the 100 stamina. The third is still sent, but it closes the list
  // and loads the map again, which the second 1692 shows.
  press("btn_saodang");
  EXPECT_FALSE(has("listView"));
  EXPECT_EQ(net().count("1964"), 3);
  EXPECT_EQ(net().count("1692"), 2);
}

TEST_F(Glory, TheEliteRoadOpensAfterTheNormalOne) {
  open();
  press("btn_elite");
  EXPECT_TRUE(shows("通关普通之路"));
  EXPECT_FALSE(node<ControlButton>("kaishi")->isEnabled());
  // One win over the first boss of the normal road opens the elite road. The road goes out as
  // matchType, 0 for the normal and 1 for the elite one.
  open("club.glory.lines[1].counts[1] = 1");
  press("btn_elite");
  press("kaishi");
  EXPECT_TRUE(shows("消耗体力：120"));
  press("btn_tiaozhan");
  EXPECT_EQ(net().last("1697")["matchType"], "1");
}

TEST_F(Glory, EachMondayTheOtherChapterBeginsAndUnclaimedRewardsComeByMail) {
  // All three bosses have been beaten often enough, but just the first reward is taken, so the
  // other two have to come by mail.
  open(
      "merge(club.glory, {line = 1, at = 3, cleared = {1, 2}}) "
      "merge(club.glory.lines[1], {counts = {1, 1, 12}, taken = {1, 0, 0}})");
  setTime("2026-03-09 10:00:00");
  EXPECT_EQ(compactJson(onServer("list(club.mailGoods[1692], function(one) return one.id end)")),
            "[714,717,713,701,706]");
  EXPECT_EQ(onServer("ask(1692).storyId"), 2);
  EXPECT_EQ(onServer("ask(1692).matchStatus"), 0);
  EXPECT_EQ(compactJson(onServer("list(ask(1692).awardList[1].awardList, function(one) return one.status end)")),
            "[0,0,0]");
  // The chapters alternate weekly, so two weeks later it is chapter 2 again. The mail still holds
  // five goods because nothing new was left unclaimed.
  setTime("2026-03-23 10:00:00");
  EXPECT_EQ(onServer("ask(1692).storyId"), 2) << "after two more weeks";
  EXPECT_EQ(onServer("#club.mailGoods[1692]"), 5);
}

TEST_F(Glory, AResponseWithoutItsListIsADataError) {
  // Without the first answer the map cannot be built, so the second half needs a working 1692
  // before the buttons can be pressed.
  net().trouble("1692", TestNet::Trouble::Refused);
  open();
  EXPECT_FALSE(shows("当前体力")) << "there is no map yet";
  net().trouble("1692", TestNet::Trouble::None);
  open();
  // The code says success but the expected list is missing. That has to end in an error message,
  // without a success text and without opening a match.
  for (const char* command : {"1695", "1697"}) net().answer(command, R"({"code":200,"data":{"other":1}})");
  pressIn("img_panel_bg2", "btn_lingqu");
  EXPECT_TRUE(shows("data error"));
  EXPECT_FALSE(shows("领取成功"));
  press("kaishi");
  press("btn_tiaozhan");
  EXPECT_FALSE(has("node_match"));
}

TEST_F(Glory, TheContentsOfASweptPackageAreReadFromItsAwardList) {
  // The second goods entry carries both lists: propList names 8 and awardList names 9. The package
  // must hold 9 alone, so its awardList replaces the propList.
  net().answer("1964", R"({"code":200,"data":{"awardList":[{"num":7,"awardList":[{"id":1},
    {"id":2,"propList":[{"id":8}],"awardList":[{"id":9,"num":4}]}]}]}})");
  const auto model = make<GloryNewModel>();
  model->glotyNewSaodang(0, 1, {});
  step(0.2f);
  ASSERT_EQ(model->saodangDic.count(), 1);
  // The id of a sweep is read from num, here 7.
  EXPECT_EQ(model->saodangDic.at(0)->getId(), 7);
  const GoodsExVo& package = *model->saodangDic.at(0)->awardDic.at(1);
  ASSERT_EQ(package.propList.count(), 1);
  EXPECT_EQ(package.propList.at(0)->getGoodsId(), 9);
}

// ---- the old road

TEST(OldGloryRoad, TheSquadIsAtThePassedNodeWhoseSuccessorsAreAllUnreached) {
  const struct {
    int type;
    std::vector<int> passed;
    int stand;
  } cases[] = {{0, {1}, 1}, {0, {1, 2, 4}, 4}, {0, {1, 2, 3}, 0}, {1, {1, 3, 6}, 6}, {1, {1, 2, 5, 7, 10, 12}, 0}};
  for (const auto& [type, passed, stand] : cases) {
    const auto info = make<GloryInfoVo>();
    for (const int id : passed) info->nodeDic.need(id).setNodeStatus(GloryNodeVo::Passed);
    GloryRoad road(type, info);
    EXPECT_EQ(road.takeStand(), stand) << passed.back();
    EXPECT_EQ(road.firstCurrent(), stand) << passed.back();
  }
}

TEST_F(Glory, ARunOnTheOldRoadGoesOnUntilAMatchIsNotWon) {
  openFromHome("club.matchesPlayed = 1");  // a win, then a draw
  openScreen("GloryLayer");
  step(0.5f);
  EXPECT_TRUE(node<CheckBox>("road1")->isSelected());
  press("road0");
  pressIn("award0", "claim");
  EXPECT_EQ(parameters("1366"), R"({"awardType":"0","type":"0"})");
  EXPECT_FALSE(part("award0", "claim")->isTouchable());

  press("kaishi");
  press("node A");
  EXPECT_TRUE(shows("10点体力，到达B点"));
  press("forward");
  // The stamina is taken when the squad moves forward, before the match has been requested.
  EXPECT_TRUE(shows("当前体力：90"));
  EXPECT_EQ(net().count("1694"), 0);
  watchMatch();

  press("node B");
  EXPECT_TRUE(shows("到达D点或C点"));
  press("forward");
  EXPECT_FALSE(has("taken"));
  // The first tap ends the walk and shows the node as taken; the second goes on to the match.
  // Nothing has reported a choice of road by then.
  tapAt({320, 100});
  EXPECT_TRUE(has("taken"));
  EXPECT_EQ(posted("GloryLayerRoadChoose"), 0);
  tapAt({320, 100});
  watchMatch();
  // The second match is a draw, and that ends the run just as a defeat does.
  EXPECT_TRUE(shows("很遗憾"));
  tapAt({320, 100});
  step(0.5f);
  EXPECT_TRUE(has("awardPanel"));
}

TEST_F(Glory, ARunOnTheOldRoadPlaysItsOpenMatchAndEndsAtTheLastNode) {
  // Five steps against four wins leave one match open, so it starts without a press on any node.
  // It is at the last node, and winning it completes the road.
  openFromHome("merge(club.oldGlory, {status = 1, type = 1, steps = 5, won = 4})");
  openScreen("GloryLayer");
  watchMatch();
  EXPECT_EQ(net().last("1694")["matchId"], "1");
  EXPECT_TRUE(shows("恭喜"));
}

TEST_F(Glory, ASweptNodeOfTheOldRoadShowsItsGoodsAndReturnsToTheRoad) {
  playAs(Account::Veteran, "merge(club.oldGlory, {status = 1, steps = 1, won = 1})");
  auto* road = show(make<GloryLayer>());
  step(1);
  for (const bool won : {true, false}) {
    SCOPED_TRACE(won);
    forget();
    const auto match = make<GloryPveModel>();
    (won ? match->home : match->away).score = 1;
    match->gains.drops = {make<GoodsExVo>(3, 706, 3)};
    road->saodangCb(*match);
    step(0.5f);
    EXPECT_TRUE(shows("x3"));
    // The road is loaded again after the result. A win gets there directly, while a defeat first
    // shows a message that has to be tapped away, so requests are counted from here for each pass.
    const int requestsBefore = net().count("1361");
    press("jieshu");
    EXPECT_EQ(posted("GloryLayerSaodang"), 1);
    EXPECT_EQ(shows("很遗憾"), !won);
    if (!won) tapAt({320, 100});
    step(0.5f);
    EXPECT_EQ(net().count("1361"), requestsBefore + 1);
  }
}

TEST_F(Glory, OtherNodesOfTheOldRoadShowTheirPrizesAndARunCanBeGivenUp) {
  playAs(Account::Veteran, "merge(club.oldGlory, {status = 1, steps = 1, won = 1})");
  // An amount of 0 has to be shown as nothing to win, not as goods with a zero.
  net().answer("1509", R"({"code":200,"data":{"probability":"35%","awardList":[{"id":706,"type":3,"num":0}]}})");
  show(make<GloryLayer>());
  step(1);
  press("node C");
  EXPECT_TRUE(shows("35%"));
  EXPECT_TRUE(shows("可能获得：无"));
  tapAt({320, 100});
  press("give up");
  press("ok");
  // Giving up is confirmed first and then sent once, and the run closes with its award panel like
  // one that was lost.
  EXPECT_EQ(net().count("1364"), 1);
  EXPECT_TRUE(has("awardPanel"));
}

}  // namespace
