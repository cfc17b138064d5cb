// The results of matches and sweeps.
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Matches/Show/LuaHelp.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "Scenes/Matches/Show/NewMatchSaodangResultScene.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// Plays each mode only to get its kind and its own type of model. Then it puts the same gains into
// the model and shows a new result scene, so any difference in the texts comes from the mode.
TEST_F(Launcher, TheResultShowsTheGainsOfEachMode) {
  const struct {
    const char* mode;
    std::vector<const char*> seen;
  } kResults[] = {{"world rank", {"35", "x3", "加成 x4", "away club"}},
                  {"eliteDay", {"35"}},
                  {"business cell", {"x3"}},
                  {"euro campaign", {"420", "home team", "away team"}},
                  {"smackdown", {"35", "x3", "away team"}},
                  {"stadium contention", {"35", "6"}},
                  {"peak", {"获得积分 35", "巅峰积分 +6"}},
                  {"euro history", {"历史战绩 +6", "home team"}},
                  {"legend review", {"1.5", "x120"}},
                  {"legend story", {"x3"}}};
  const auto goods = make<GoodsExVo>(3, 706, 3);
  for (const auto& result : kResults) {
    SCOPED_TRACE(result.mode);
    // Each mode gets a fresh screen, as the result scene of the previous one is still shown.
    screen = show(make<Layer>());
    play(result.mode);
    const Ref<MatchModel> match(&model());
    match->home.teamName = "home team";
    match->away.nickName = "away club";
    match->gains = {.stars = 2, .experience = 420, .points = 35, .props = 6, .activityNum = 4, .drops = {goods}};
    ReviewAwardVo& review = match->gains.review;
    // The multiple is in hundredths: 150 is shown as 1.5.
    review.mFall = 1, review.mMultiple = 150, review.mAllNum = 120;
    show(make<NewMatchResultScene>(match, kind()));
    step(2.5f);
    for (const char* seen : result.seen) EXPECT_TRUE(shows(seen)) << seen;
    picture(formatted("result-%s.png", result.mode));
  }
}

TEST_F(Launcher, ALostMatchOffersAdvice) {
  // This replaces the whole log of the row, so the home side loses 0:1 without any scenes to
  // watch.
  play("career", R"({"matchLog":{"atkScore":0,"defScore":1,"list":[]}})");
  toResult();
  picture("result-loss.png");
  tap("stronger");
  step(0.2f);
  EXPECT_TRUE(user().getHelpPop());
  EXPECT_TRUE(isBack());
}

// Goes through a lost match twice, first natively with a tap on the advice, then with scripts that
// call matchFailHelp themselves. Both start from ClothLayer and not from the home screen, so
// finding the guides proves that the advice changed the screen.
TEST_F(Launcher, TheAdviceAfterALostMatchOpensOnTheHomeScreen) {
  // enterMatch pushes a scene of its own, as a scripted match does, and lose is there for the test
  // to call.
  useScript(
      "function enterMatch(text) pushScene(newScene()) return 1 end\n"
      "function lose() matchFailHelp() end");
  for (const bool scripted : {false, true}) {
    SCOPED_TRACE(scripted);
    showHome();
    user().setAffiche(true);
    openScreen("ClothLayer");
    // The match must start from the screen just opened, not from the one that the fixture made.
    screen = LayerController::getInstance()->getCurLayer();
    play(scripted ? "career" : "euro history",
         scripted ? R"({"luaMatchStatus":1})" : R"({"matchLog":{"atkScore":0,"defScore":1,"list":[]}})");
    if (scripted) {
      LuaHelp::getInstance()->callLuaFunc("lose");
    } else {
      toResult();
      tap("stronger");
    }
    step(2);
    EXPECT_TRUE(has("guides"));
  }
}

TEST_F(Launcher, TheTeamsExperienceStaysIfTheResponseHasNone) {
  // An experience of zero could not be told from one that the response had reset, hence the check
  // below that it is positive. The level sent is the present one, so that no new level gets in the
  // way.
  const long long before = user().teamInfo.getExperience();
  play("career", formatted(R"({"teaminfo":{"level":%d}})", user().teamInfo.getLevel()));
  EXPECT_GT(before, 0);
  EXPECT_EQ(user().teamInfo.getExperience(), before);
}

// Calls the two callbacks directly on the result found among the shown nodes, and expects the
// match to be gone and the other layer to be current.
TEST_F(Launcher, TheResultCanLeadToTheLineupAndToTheStore) {
  const struct {
    void (MatchResult::*go)();
    const char* there;
  } cases[] = {{&MatchResult::zhenrongCallback, "NewLineupLayer"}, {&MatchResult::shangchengCallback, "NewStoreLayer"}};
  for (const auto& [go, there] : cases) {
    showHome();
    screen = LayerController::getInstance()->getCurLayer();
    play("career");
    toResult();
    MatchResult* result = nullptr;
    // Does not stop at the first hit, so the last one found is used.
    for (Node* shown : seen::all())
      if (auto* found = as<MatchResult>(shown)) result = found;
    ASSERT_TRUE(result);
    (result->*go)();
    step(1);
    EXPECT_EQ(stage::depth(), 1);
    EXPECT_EQ(seen::className(*LayerController::getInstance()->getCurLayer()), there);
  }
}

// The button that leaves the result is held back until a card has been drawn. The drawn card 3
// disappears, and a tap on card 1 after that must leave it in place.
TEST_F(Launcher, ABeatenBossLeavesACardToDraw) {
  user().teamInfo.setPrivilege(2);
  play("career", R"({"bossStatus":1,"cardList":[{"type":2,"playerId":10030207},{"type":1,"playerId":10030203},
    {"type":2,"playerId":10030302},{"type":2,"playerId":10030304}]})");
  toResult();
  ASSERT_TRUE(waitFor("card 3", 5));
  EXPECT_FALSE(has("result jieshu000"));
  tap("card 3");
  step(0.6f);
  EXPECT_FALSE(has("card 3"));
  tap("card 1");
  step(0.3f);
  EXPECT_TRUE(has("card 1")) << "only one is drawn";
  ASSERT_TRUE(waitFor("result jieshu000", 5));
  step(1);
  picture("result-cards.png");
  tap("result jieshu000");
  step(0.1f);
  EXPECT_TRUE(isBack());
}

TEST_F(Launcher, ANewLevelIsAnnounced) {
  const int level = user().teamInfo.getLevel() + 1;
  play("career", formatted(R"({"teaminfo":{"level":%d}})", level));
  toCommentary();
  // Drops what was posted up to now, so that the one "tips" below belongs to the result.
  forget();
  tap("tiaoguo000");
  step(1);
  EXPECT_EQ(posted("tips"), 1);
  EXPECT_TRUE(shows(std::to_string(level)));
  picture("result-level.png");
}

TEST_F(Launcher, AShootOutIsCountedApartFromTheGoals) {
  // The score of 6:4 includes the shoot-out. It is 2:1 more than the 4:3 expected here, which is
  // just the goals that $statistics lists.
  play("friend", R"({"matchLog":{"atkScore":6,"defScore":4,"list":[]}})");
  toResult();
  EXPECT_TRUE(shows("点球大战 4 : 3"));
}

TEST_F(Launcher, ASweepShowsItsResultWithoutAMatchScene) {
  // Asks the test server for its own responses to both sweep requests and sets them as fixed
  // answers. The sweep then begins with start(), because play() would answer with the row's
  // template.
  for (const char* sweep : {"1075", "1683"})
    net().answer(sweep, compactJson(net().answers().ask(sweep, parseJson(R"({"matchId":"10097","count":"3"})"))));
  start("career sweep");
  step(0.1f);
  // The callback has come although no scene was pushed.
  EXPECT_EQ(caller.calls, 1);
  EXPECT_EQ(stage::depth(), 1);
  step(2);
  picture("result-sweep.png");
  tap("zcsd");
  EXPECT_EQ(posted("zaicisaodang"), 1);
  EXPECT_FALSE(has("zcsd"));

  // The second half is a sweep lost 0:2, which is closed by its other button and posts a different
  // event.
  play("legend sweep", R"({"matchLog":{"atkScore":0,"defScore":2,"star":0,"list":[]}})");
  step(2);
  picture("result-sweep-lost.png");
  tap("jieshu");
  EXPECT_EQ(posted("updatesaodang"), 1);
}

// Shows one model with a copy of the mode's kind in which only the sweep changes, so every
// difference in the layout comes from that.
TEST_F(Launcher, TheResultOfASweepHasTheLayoutOfItsKind) {
  play("world rank");
  const Ref<MatchModel> match(&model());
  match->gains = {.points = 35, .activityNum = 4, .drops = {make<GoodsExVo>(3, 706, 3)}};
  // A score of 6:4 without goals would count as a shoot-out, which a sweep must not mention.
  match->home.score = 6, match->away.score = 4;
  const struct {
    MatchKind::Sweep sweep;
    // The x of the button that closes the result. It is in the middle of the 640 wide screen for
    // InTheMiddle, and moves to 420 for Repeatable, which has a second button.
    float end;
  } cases[] = {
      {MatchKind::NoSweep, 520}, {MatchKind::Plain, 520}, {MatchKind::InTheMiddle, 320}, {MatchKind::Repeatable, 420}};
  MatchKind swept = kind();
  for (const auto& [sweep, end] : cases) {
    SCOPED_TRACE(sweep);
    swept.sweep = sweep;
    show(make<NewMatchResultScene>(match, swept));
    step(0.1f);
    EXPECT_EQ(node("result jieshu000")->position().x, end);
    EXPECT_EQ(has("result bsck000"), !sweep) << "there is no match to look at";
    EXPECT_EQ(shows("点球大战"), !sweep) << "there are no goals to count";
    EXPECT_EQ(has("result zcsd000"), sweep == MatchKind::Repeatable);
    // NoSweep is zero and has no sweep scene to compare.
    if (!sweep) continue;
    show(make<NewMatchSaodangResultScene>(match, swept));
    step(0.1f);
    EXPECT_EQ(node("jieshu")->position().x, end);
    for (const char* seen : {"获得积分 35", "加成 x4", "x3"}) EXPECT_TRUE(shows(seen)) << seen;
    // The gains above hold no experience, so its line must be left out.
    EXPECT_FALSE(shows("获得经验"));
  }
  picture("result-sweep-points.png");
}

TEST_F(Launcher, ABossBeatenInASweepLeavesACardToDraw) {
  play("career sweep",
       R"({"bossStatus":1,"cardList":[{"type":1,"playerId":10030203},{"type":2,"playerId":10030207}]})");
  step(1);
  // As after a match, the result cannot be closed before the draw.
  EXPECT_FALSE(canTap("jieshu")) << "a card is to be drawn first";
  ASSERT_TRUE(waitFor("card 2", 5));
  tap("card 2");
  step(3);
  picture("result-sweep-cards.png");
  tap("jieshu");
  EXPECT_FALSE(has("jieshu"));
}

}  // namespace
