// The player career: its tab, a chapter's matches, sweeps, resets and rewards.
#include "Control/LayerController.h"
#include "Control/SmallControls.h"
#include "Data/Club/UserVip.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Scenes/Matches/Career/PlayerCareerMatchLayer.h"
#include "Scenes/Matches/Career/PlayerCareerPop.h"
#include "Scenes/Matches/Career/PlayerCareerSaoDangPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

// Plays the career through its screens and compares what is shown, what was requested and what the
// server holds. goHome leads in through the home scene, so that the tab and the way back exist,
// while openChapter shows a chapter by itself. Matches are addressed by place, counted from 1.
class Career : public GameTest {
 protected:
  void goHome() {
    stage::run(GmHomeScene::scene());
    step(2);
    if (has("close")) tap("close");  // the news
    step(1);
  }
  float pace() const override { return 1; }
  void openChapter(int categoryId, bool elite = false) {
    show(make<PlayerCareerMatchLayer>(readCareerChapters(), PlayerCareerMatchLayer::Opening{categoryId, elite}));
    step(1);
  }
  CareerMatchRow& row(int place) { return *as<CareerMatchRow>(node<ListView>("normal list")->row(place - 1)); }
  // Returns the button that this match offers, or "nothing".
  std::string offer(int place) {
    // The first visible button decides. A match that has not been reached yet shows none of them.
    for (const char* button : {"play", "sweep", "reset"})
      if (const Node* found = row(place).find(button); found && found->isVisible()) return button;
    return "nothing";
  }
  // The row has to offer a button, since "nothing" names no node that could be tapped. Places 1 to
  // 4 are tapped with the list at its top, later ones with the list at its end.
  void use(int place) {
    node<ListView>("normal list")->scrollTo(place < 5 ? 0 : 100);
    tap(row(place).find(offer(place)));
    step(0.3f);
  }
  // Takes the server's own answer, replaces the given members and fixes the result as the reply to
  // this command. The request is really carried out on the server here, so a sweep asked for this
  // way has taken effect there before the screen sends its own.
  void changeAnswer(const char* command, const char* asked, const std::string& members) {
    Json::Value answer = parseJson(R"({"code":200,"msg":""})");
    answer["data"] = onServer(formatted("ask(%s, %s)", command, asked));
    const Json::Value changes = parseJson("{" + members + "}");
    for (const std::string& member : changes.getMemberNames()) answer["data"][member] = changes[member];
    net().answer(command, compactJson(answer));
  }
  bool isChosen(const char* cell) { return as<GmCheckBox>(node(cell)->children().front().get())->getSelectedState(); }
};

TEST_F(Career, AChapterIsWonSweptResetRewardedAndLeadsToTheNextOne) {
  playAs(Account::Manager, "club.tili = 100");
  const TeamInfoVo& team = user().teamInfo;
  goHome();
  press("career001");
  EXPECT_TRUE(isChosen("chapter 6"));
  EXPECT_EQ(node<SliderView>("progress")->percent(), 45);
  press("kaishichuanqi");

  EXPECT_TRUE(row(4).isExpanded());
  EXPECT_EQ(offer(5), "nothing");
  use(4);
  EXPECT_EQ(net().last("1073")["matchId"].asString(), "10100");
  ASSERT_TRUE(waitFor("tiaoguo000", 15));
  ASSERT_TRUE(waitFor("result jieshu000", 100));
  step(2);
  tap("result jieshu000");
  step(3);
  EXPECT_EQ(offer(5), "play");
  EXPECT_TRUE(row(5).isExpanded());
  EXPECT_FALSE(row(4).isExpanded());

  use(1);
  EXPECT_EQ(text("attempts left"), "9");
  tap("扫荡5次");
  step(0.3f);
  EXPECT_EQ(net().last("1683")["count"].asString(), "5");
  // The results appear one after another: one after 0.3 seconds, two after 1 second, all five
  // after 4.
  EXPECT_EQ(node<ListView>("sweeps")->count(), 1);
  step(0.7f);
  EXPECT_EQ(node<ListView>("sweeps")->count(), 2);
  step(3);
  EXPECT_EQ(node<ListView>("sweeps")->count(), 5);
  EXPECT_EQ(node<ImageView>("title")->pictureName(), "img_title3.png");
  EXPECT_EQ(text("attempts left"), "4");
  // One match and five sweeps at 6 each cost 36, which leaves the 64 that the text below names.
  EXPECT_EQ(team.getTili(), 100 - 6 * 6);
  EXPECT_TRUE(shows("当前体力：64"));
  // These four sweeps use up the 4 attempts left, so the row must change to a reset.
  press("扫荡4次");
  EXPECT_EQ(offer(1), "reset") << "in the row that was swept, not in the one that is open";
  EXPECT_EQ(offer(5), "play");

  const auto diamonds = team.getDiamond();
  // With no attempt left, this button sends no third 1683 request. It asks about a reset instead,
  // whose price of 20 diamonds is taken after ok.
  press("扫荡1次");
  EXPECT_EQ(net().count("1683"), 2);
  press("ok");
  EXPECT_EQ(team.getDiamond(), diamonds - 20);
  EXPECT_EQ(offer(1), "sweep");
  EXPECT_EQ(row(1).match()->getResetCount(), 1);

  press("back");
  drag("strip", {250, 0});
  step(1);
  EXPECT_TRUE(has("reward waits"));
  press("chapter 5");
  press("kaishichuanqi");
  scrollTo("claim", "normal list");
  press("claim");
  EXPECT_EQ(compactJson(net().last("1076")["type"]), R"("1")");
  EXPECT_EQ(team.getDiamond(), diamonds - 20 + 100);
  EXPECT_TRUE(shows("已领取"));
  tap("claim");
  EXPECT_EQ(net().count("1076"), 1);

  step(3);
  // The first request for the next chapter is refused. The screen must keep its button working, so
  // that the second press gets through.
  net().trouble("1072", TestNet::Trouble::Refused);
  press("xiayiguan");
  step(3);
  net().trouble("1072", TestNet::Trouble::None);
  press("xiayiguan");
  EXPECT_EQ(net().last("1072")["categoryId"].asString(), "506");
  EXPECT_EQ(offer(5), "play");
  EXPECT_FALSE(has("xiayiguan"));
  press("back");
  EXPECT_TRUE(isChosen("chapter 6")) << "the tab follows";
  expectSameAfterNewLogin(*this);
}

// After a payment the whole club is loaded again. That response already contains what the running match has won.
TEST_F(Career, ItemsWonWhileAPaymentIsProcessedCountOnce) {
  playAs(Account::Manager, "club.tili = 100");
  goHome();
  press("career001");
  press("kaishichuanqi");
  // The match now also brings five of item 701, credited on the server and listed among the drops,
  // so that counting them twice would make a difference.
  onServer(R"(extend(1073, function(data)
    for _, gems in ipairs(drops(gain{[701] = 5})) do table.insert(data.dropOutList, gems) end
  end))");
  // Holds back the response with the whole club until the match is over. Setting 0 further down
  // lets it arrive.
  net().setSlow("1001", 60);
  RechargeManager::getInstance()->hear(user().teamInfo.getVipDiamond() + 60);
  step(0.2f);
  use(4);
  ASSERT_TRUE(waitFor("tiaoguo000", 15));
  ASSERT_TRUE(waitFor("result jieshu000", 100));
  step(2);
  tap("result jieshu000");
  net().setSlow("1001", 0);
  step(3);
  EXPECT_FALSE(user().getDoubtful());
  expectSameAfterNewLogin(*this);
}

TEST_F(Career, TheTabShowsLockedChaptersButDoesNotOpenThem) {
  goHome();
  press("career001");
  EXPECT_EQ(TipUtil::getInstance()->getCareerStatus(), 1);
  press("chapter 8");
  EXPECT_FALSE(isChosen("chapter 6"));
  EXPECT_TRUE(shows("未开启"));
  EXPECT_FALSE(canTap("kaishichuanqi"));
  notifications::post("playercareer", 605);
  EXPECT_TRUE(has("strip"));
  notifications::post("playercareer", 1110);
  step(1);
  EXPECT_EQ(net().last("1072")["categoryId"].asString(), "501");
  press("back");
  EXPECT_TRUE(isChosen("chapter 8"));
}

TEST_F(Career, TheBackButtonLeadsToTheScreenThatOpenedTheCareer) {
  goHome();
  LayerController& screens = *LayerController::getInstance();
  // Pushed straight from code, the career has to close again without leaving a sub layer and
  // without a post to the bottom menu.
  PlayerCareerLayer::push();
  step(1);
  forget();
  press("back");
  EXPECT_FALSE(screens.getCurSubLayer());
  EXPECT_EQ(posted("bottommenu"), 0);

  PlayerCareerMatchLayer::openFromHome(502, true);
  step(1);
  EXPECT_EQ(node("elite list")->position().x, 0);
  press("back");
  EXPECT_EQ(screens.getCurTag(), 1);
  EXPECT_TRUE(canTap("career001"));
}

TEST_F(Career, TheNormalMatchesStayChosenWhenTheScreenIsReloaded) {
  goHome();
  PlayerCareerMatchLayer::openFromHome(502, true);
  step(1);
  press("normal");
  // Without the entry flag, coming back to the screen loads the chapter again. That second load
  // must keep the normal list, although the screen was opened with the elite one.
  user().setEntryInfo(false);
  stage::push(make<Scene>());
  step();
  stage::pop();
  step(1);
  EXPECT_EQ(net().count("1072"), 2);
  EXPECT_EQ(node("normal list")->position().x, 0);
}

TEST_F(Career, TheHomeScreensBoardLoadsOnlyTheChapterThatItOpens) {
  playAs(Account::Newcomer, "club.step, club.legendStep = 100, 100");
  goHome();
  net().forget();
  press("icon1");
  step(5);
  EXPECT_EQ(sent("1072", "categoryId"), "501");
  EXPECT_EQ(net().count("1072"), 1);
  EXPECT_EQ(net().count("1071"), 0) << "the career tab itself is not loaded";
  press("back");
  step(5);
  EXPECT_EQ(net().count("1001"), 0) << "the whole club";
  EXPECT_TRUE(canTap("career001"));
}

TEST_F(Career, RenewingTheScreensWhileTheTabOpensLosesNoResponse) {
  goHome();
  net().forget();
  constexpr int kRenewalsPause = 6;  // frames
  for (int frame = 0; frame < kRenewalsPause; ++frame) {
    const Vec place = node("career001")->toWorld(node("career001")->size().middle());
    touches::press(place);
    notifications::post("screensOutdated");
    // The touch is held for 6 frames in the first round and 11 in the last, about 0.1 to 0.18
    // seconds, so it is lifted at six successive moments after the renewal was asked for.
    step((kRenewalsPause + static_cast<float>(frame)) / 60);
    touches::lift(place);
    step(1);
    press("back");
    step(1);
    EXPECT_EQ(net().count("1001"), 0) << "the whole club";
  }
}

TEST_F(Career, TheEliteMatchesOpenWithAllStarsAndWhenTheServerAllowsIt) {
  openChapter(506);
  tap("elite");
  EXPECT_TRUE(shows("集齐本章普通赛程的星星后开启"));
  EXPECT_TRUE(has("elite lock"));

  openChapter(501);
  EXPECT_FALSE(has("elite lock"));
  press("elite");
  scrollTo("claim", "elite list");
  press("claim");
  EXPECT_EQ(net().last("1076")["type"].asString(), "2");
  EXPECT_TRUE(has("xiayiguan"));

  changeAnswer("1072", "{categoryId = 505}", R"("star":21,"eliteOpenStatus":1)");
  openChapter(505);
  EXPECT_TRUE(shows("精英赛程已开启"));
  EXPECT_TRUE(has("elite opens"));

  changeAnswer("1072", "{categoryId = 505}", R"("eliteStatus":0)");
  openChapter(505, true);
  EXPECT_TRUE(shows("精英赛程尚未开启"));
  EXPECT_EQ(node("normal list")->position().x, 0);
}

TEST_F(Career, OnlyOneMatchShowsItsDetailsAndItsAttemptsAreNeverNegative) {
  // This is two more than the ten attempts of a match. The rest would be 10 - 12 = -2, yet the
  // label must read 0.
  onServer("club.career.played[10098] = 12");
  openChapter(506);
  EXPECT_EQ(offer(2), "reset");
  EXPECT_EQ(offer(3), "play");
  node<ListView>("normal list")->scrollToTop();
  tap(row(2).find("plate"));
  EXPECT_EQ(text("attempts"), "0");
  EXPECT_FALSE(row(4).isExpanded());
  tap(row(2).find("plate"));
  EXPECT_FALSE(has("details"));
}

TEST_F(Career, TheNextMatchIsExpandedAfterAnOlderOneWasPlayed) {
  openChapter(506);
  tap(row(3).find("plate"));
  use(3);
  ASSERT_TRUE(waitFor("result jieshu000", 100));
  step(2);
  tap("result jieshu000");
  step(3);
  EXPECT_TRUE(row(4).isExpanded());
}

TEST_F(Career, ARefusedResetChangesNothingAndNoMatchStartsWhileTheAssistantWorks) {
  // With no diamonds and all ten attempts used, the server itself refuses the reset. The two error
  // codes fixed further down must also lead to the offer of diamonds.
  playAs(Account::Manager, "club.diamond = 0 club.career.played[10097] = 10");
  openChapter(506);
  use(1);
  press("ok");
  EXPECT_EQ(net().count("1074"), 1);
  EXPECT_EQ(offer(1), "reset");
  press("cancel");
  for (const int code : {4094, 9998}) {
    net().answer("1074", formatted(R"({"code":%d,"msg":"no"})", code));
    use(1);
    press("ok");
    EXPECT_TRUE(has("ok")) << "a pop offers more diamonds, also after code " << code;
    press("cancel");
  }
  // The assistant blocks the match both before a time event exists and while its 60 seconds run.
  // Moving the clock by 61 passes the end, and the match can start.
  PlayerUtil::getInstance()->setHelpCareer(1);
  use(3);
  EXPECT_TRUE(shows("助理"));
  EXPECT_EQ(net().count("1073"), 0);
  TipUtil::getInstance()->createTimeEvent("helptime1", 60);
  use(3);
  EXPECT_EQ(net().count("1073"), 0);
  SchedulerUtil::getInstance()->serverTime += 61;
  use(3);
  EXPECT_EQ(net().count("1073"), 1) << "the assistant has finished";
}

TEST_F(Career, ASingleSweepIsRepeatedUntilTheAttemptsAreUsedUp) {
  // Nine of ten attempts are used, so a single 1075 request can go out. A further repeat has to
  // lead to the offer of a reset for 20 diamonds.
  onServer("club.career.played[10097] = 9");
  openChapter(506);
  use(1);
  tap("close");
  for (int again = 0; again < 2; ++again) {
    notifications::post("zaicisaodang");
    step(1);
  }
  EXPECT_EQ(net().count("1075"), 1);
  EXPECT_TRUE(shows("花费20钻石"));
}

TEST_F(Career, SweepsShowTheirBonusANewLevelAndTheScoutsOffer) {
  openChapter(506);
  const int packages = TipUtil::getInstance()->getLevelPackage();
  changeAnswer("1683", "{matchId = 10097, count = 5}", R"("level":50,"activityNum":2,"scoutMallStatus":1)");
  use(1);
  tap("扫荡5次");
  step(0.2f);
  const Scene& scene = *stage::running();
  EXPECT_EQ(scene.find<ListView>("sweeps")->count(), 5) << "all at once";
  EXPECT_TRUE(scene.find("ouyuan doubled"));
  EXPECT_FALSE(scene.find("exp doubled"));
  EXPECT_EQ(TipUtil::getInstance()->getScoutMallStatus(), 0) << "the scout's offer has been shown";
  EXPECT_EQ(TipUtil::getInstance()->getLevelPackage(), packages + 1);
  step(6);
  EXPECT_FLOAT_EQ(scene.find<ProgressBar>("level bar")->percent(), 10) << "the experience is not of that level";
}

TEST_F(Career, SweepsThatWereNotMadeCostNoAttempt) {
  openChapter(506);
  // The answer admits 3 of the 5 sweeps asked for, and the row has to go by the answer.
  changeAnswer("1683", "{matchId = 10097, count = 5}", R"("matchCount":3)");
  const int before = row(1).match()->getCount();
  use(1);
  tap("扫荡5次");
  step(0.2f);
  EXPECT_EQ(row(1).match()->getCount(), before + 3);
}

TEST_F(Career, TheChapterIsNotLoadedAgainAfterALookAtADrop) {
  openChapter(506);
  // With the entry flag set, coming back keeps the loaded chapter. The flag serves one return and
  // is cleared by it, so a later return would load again.
  user().setEntryInfo(true);
  stage::push(make<Scene>());
  step();
  stage::pop();
  step(1);
  EXPECT_EQ(net().count("1072"), 1);
  EXPECT_FALSE(user().getEntryInfo());
}

TEST_F(Career, TheNewDaysAttemptsAreShownAfterALookAtADropOverMidnight) {
  goHome();
  onServer("club.career.played[10097] = 12");
  PlayerCareerMatchLayer::openFromHome(506, false);
  step(1);
  EXPECT_EQ(offer(1), "reset");
  node<ListView>("normal list")->scrollTo(100);
  press(row(8).find("plate"));
  // Row 8 has just been expanded, so the list is scrolled to its new end to bring the drop into
  // view.
  node<ListView>("normal list")->scrollTo(100);
  press("专业疾风护腕");
  passMidnight(*this);
  press("back");
  EXPECT_EQ(offer(1), "sweep");
}

TEST_F(Career, NoResetIsOfferedForSweepsThatGoOnAfterMidnight) {
  goHome();
  // Five played and five swept make ten, so by the old day's count nothing would be left. After
  // midnight the next press has to sweep again instead of offering a paid reset.
  onServer("club.career.played[10097] = 5");
  PlayerCareerMatchLayer::openFromHome(506, false);
  step(1);
  use(1);
  press("扫荡5次");
  passMidnight(*this);
  press("扫荡5次");
  EXPECT_FALSE(has("ok"));
  EXPECT_EQ(offer(1), "sweep");
}

TEST_F(Career, SeveralSweepsAreAsManyAsTheAttemptsAndTheOpponentAllow) {
  // For 12 left, the match count is 20 and the count 8. Ten or more left allow ten sweeps, 5 to 9
  // allow five, and fewer allow just what is left. With none left, or a negative rest, the result
  // is five again. Boss status 2 holds it to five even with 12 left.
  const struct {
    int left, boss, sweeps;
  } cases[] = {{-2, 0, 5}, {0, 0, 5}, {1, 0, 1}, {5, 0, 5}, {9, 0, 5}, {10, 0, 10}, {12, 0, 10}, {12, 2, 5}};
  for (const auto& [left, boss, sweeps] : cases) {
    PlayerCareerMatchVo match;
    match.setMatchCount(20);
    match.setCount(20 - left);
    match.setBossStatus(boss);
    EXPECT_EQ(severalSweeps(match), sweeps) << left << " left, boss " << boss;
  }
}

TEST_F(Career, AHigherVipLevelBringsMoreResets) {
  for (const auto& [vip, resets] : {std::pair{0, 0}, {1, 1}, {2, 2}, {14, 14}, {15, 15}}) {
    // One of the allowed resets is left over. At level 14, 13 are used, so the first request takes
    // the 14th and the second is refused. At level 0 none is allowed and both fail; max keeps the
    // used count from becoming -1.
    onServer(
        formatted("club.vip, club.diamond, club.careerResets[10097] = %d, 1000, %d", vip, std::max(0, resets - 1)));
    EXPECT_EQ(onServer("ask(1072, {categoryId = 506}).matchList[1].totalResetCount"), resets);
    EXPECT_EQ(onServer("pcall(ask, 1074, {matchId = 10097})"), resets > 0);
    EXPECT_EQ(onServer("pcall(ask, 1074, {matchId = 10097})"), false);
  }
}

TEST_F(Career, TheResetPopOffersAResetOrExplainsWhyNoneIsLeft) {
  struct Asker : Layer {
    void reset() { ++resets; }
    int resets = 0;
  };
  const int highest = UserVip::getInstance()->getMaxVip();
  const struct {
    int vip, bought, allowed;
    const char *says, *button;
    // One reset bought of three leaves 3 - 1 = 2 for today, and the next one costs 40 diamonds.
    // Once bought equals allowed, ok no longer resets, and the text depends on the VIP level:
    // become one, rise, or at the highest level come back tomorrow.
    int resets;
  } cases[] = {{1, 1, 3, "花费40钻石重置挑战次数？\n今日还可重置2次", "ok", 1},
               {1, 1, 3, "花费40钻石", "cancel", 0},
               {1, 2, 2, "提升VIP等级", "ok", 0},
               {0, 0, 0, "成为VIP", "ok", 0},
               {highest, 2, 2, "请明天再来", "ok", 0}};
  for (const auto& [vip, bought, allowed, says, button, resets] : cases) {
    Asker* asker = show(make<Asker>());
    user().teamInfo.setVip(vip);
    PlayerCareerPop::show(bought, allowed, {asker, &Asker::reset});
    EXPECT_TRUE(shows(says)) << says;
    tap(button);
    EXPECT_EQ(asker->resets, resets) << says;
    EXPECT_FALSE(has("message"));
  }
}

TEST_F(Career, ALessonRepeatsItsMatchUntilItIsWon) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  user().setHelpStep(6);
  for (const bool won : {false, true}) {
    // Two stars move the lesson on to sub-step 8, while none sends it back from 5 to 4.
    onServer(formatted("club.career.stars[10097] = %d", won ? 2 : 0));
    guide.setHelpStep(6);
    guide.setSubHelpStep(5);  // the lesson has opened the match
    openChapter(506);
    EXPECT_EQ(guide.getSubHelpStep(), won ? 8 : 4);
  }
}

TEST_F(Career, ANewcomerWinsTheFirstChapterInAnyCaseButTheLaterOnesOnlyWithAStrongTeam) {
  constexpr int kMatches = 4;
  const struct { int chapter, cardLevel, won; } cases[] = {{501, 1, kMatches}, {506, 1, 0}, {506, 100, kMatches}};
  for (const auto& [chapter, cardLevel, won] : cases) {
    playAs(Account::Newcomer, formatted("for _, card in pairs(club.cards) do card.level = %d end", cardLevel));
    const std::string id =
        formatted("row('common_player_pve_match', {club = club.club, category_id = %d, type = 1}).match_id", chapter);
    int times = 0;
    for (int n = 0; n < kMatches; ++n) {
      // Clearing the stars and refilling the energy gives each of the four tries the same start.
      onServer("club.tili, club.career.stars = 100, {}");
      // The comparison is made before the addition, so a win adds 1 however many stars it brings.
      times += onServer("ask(1073, {matchId = " + id + "}).matchLog.star") > 0;
    }
    EXPECT_EQ(times, won) << "chapter " << chapter << ", players of level " << cardLevel;
  }
}

TEST_F(Career, TenSweepsRaiseANewcomerByTenLevelsOrToTheHighest) {
  // Ten sweeps bring ten levels here, but 120 is the end: from 111 they would lead to 121, and the
  // level stops at 120.
  for (const auto& [before, after] : {std::pair{1, 11}, {110, 120}, {111, 120}, {119, 120}}) {
    playAs(Account::Newcomer, formatted("club.tili, club.level = 100, %d", before));
    onServer("club.experience = tonumber(row('common_user_level', {level = club.level}).experience_str)");
    EXPECT_EQ(onServer("ask(1683, {matchId = 10097, count = 10}).level"), after) << before;
  }
  // The loop's last club is still loaded, now at level 120, and must go on earning experience.
  EXPECT_GT(onServer("ask(1683, {matchId = 10097, count = 5}).addExperience").asInt(), 0) << "at the highest level";
}

}  // namespace
