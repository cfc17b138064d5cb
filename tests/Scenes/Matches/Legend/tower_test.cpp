/*
 * Tests the legend tower from the plain rules of a run up to whole visits. The tests of the
 * server's answers and of the rules need no screen; the others prepare the tower in Lua, walk in
 * and press their way through. Stage, best stage and attempts together decide what the page
 * offers, so nearly each visit sets some of them first.
 */
#include "Model/Matches/Legend/MatchesLegendModel.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

struct LegendTower : ModeTest {
  // Hides the general method of the base class and fixes the tower's button, so that a test passes
  // only the Lua that prepares the club.
  void walkIn(const std::string& prepare = "") { ModeTest::walkIn("lw001", prepare); }
};

TEST(LegendRunRules, OnlyAStageThatIsNotPassedCostsAnAttempt) {
  using enum LegendRun::Step;
  // Each run stands at stage 4 with 2 stars and 3 stages passed. A result that names stage 5
  // advances it: the attempts stay, the stars begin at 0 and 4 are passed. One that names stage 4
  // again costs an attempt and keeps the better stars, so 1 leaves 2 and 3 gives 3. The last
  // attempt ends the run.
  const struct {
    int attempts, stage, stars;
    LegendRun::Step step;
    int attemptsLeft, starsShown, passed;
  } cases[] = {
      {2, 5, 0, Advanced, 2, 0, 4}, {2, 4, 1, Stayed, 1, 2, 3}, {2, 4, 3, Stayed, 1, 3, 3}, {1, 4, 0, Over, 0, 2, 3}};
  for (const auto& one : cases) {
    LegendRun run;
    run.setNewMatchId(4);
    run.setNewMatchStar(2);
    run.setCount(3);
    run.setNewMatchCount(one.attempts);
    EXPECT_EQ(run.takeResult(one.stage, one.stars), one.step);
    EXPECT_EQ(std::tuple(run.getNewMatchCount(), run.getNewMatchStar(), run.getCount()),
              std::tuple(one.attemptsLeft, one.starsShown, one.passed));
  }
}

TEST_F(LegendTower, ANobleCardBringsAnotherAttemptAndMoreCoins) {
  // Privileges 2 and 4 bring a third attempt and a quarter more coins, 1600 becoming 2000; 3
  // brings neither, so the numbers are no ascending scale.
  for (const auto& [privilege, attempts, coins] : {std::tuple{0, 2, 1600}, {2, 3, 2000}, {3, 2, 1600}, {4, 3, 2000}}) {
    onServer(formatted("club.privilege, club.tower.stage = %d, 1", privilege));
    EXPECT_EQ(onServer("ask(1089).newMatchCount"), attempts) << privilege;
    EXPECT_EQ(onServer("ask(1091, {matchId = 1}).coin"), coins) << privilege;
  }
}

TEST_F(LegendTower, AStageIsBeatenForItsRewardsAndTheNextOneFollows) {
  walkIn("club.tower.stage = 5 club.tower.best = 0");
  EXPECT_FALSE(has("home page")) << "the run has already begun";
  const int marks = user().teamInfo.getYinji();
  press("yingzhan");
  watchMatchAndLeave("attempts");
  EXPECT_EQ(node<Armature>("stages")->movement(), "anim");
  EXPECT_EQ(user().teamInfo.getYinji(), marks + 150);
  step(2);
  picture("legend-next-stage.png");
  press("yingzhan");
  // Stage 5 is beaten, so the same button now has to ask for stage 6.
  EXPECT_EQ(net().last("1090")["matchId"].asString(), "6");
}

TEST_F(LegendTower, TheTowerStartsItsNewDayAfterAMatchThatEndsPastMidnight) {
  walkIn("club.tower.stage = 5 club.tower.best = 0");
  press("yingzhan");
  passMidnight(*this);
  // The run belonged to the day before, so the way out of the match leads to the tower's home page
  // and no longer to the attempts.
  watchMatchAndLeave("home page");
}

TEST_F(LegendTower, TheStagesOfTheBestRunCanBeSweptOnTheNextDay) {
  onServer("club.tower.best = 6 club.tower.stage = 7 for _, card in pairs(club.cards) do card.level = 120 end");
  // Stage 7, one above the best, has to be beaten before the clock moves on; the cards are raised
  // to level 120 for that. The next day then answers 7 and no longer 6.
  onServer("ask(1090, {matchId = 7})");
  setTime("2026-03-05 10:00:00");
  EXPECT_EQ(compactJson(onServer("{ask(1089).matchCount, ask(1089).sweepMatchId}")), "[7,7]");
}

TEST_F(LegendTower, TheLastStageStaysPassed) {
  walkIn("club.tower.stage = 60 club.tower.best = 0 for _, card in pairs(club.cards) do card.level = 120 end");
  press("yingzhan");
  watchMatchAndLeave("attempts");
  // No stage follows the sixtieth, so nothing is left to play or sweep. The page is opened again
  // below because it then builds this state from the server's answer and not from the match.
  EXPECT_FALSE(has("yingzhan") || has("saodang"));
  picture("legend-last-stage.png");
  press("back");
  press("lw001");
  EXPECT_FALSE(has("yingzhan") || has("saodang"));
  picture("legend-last-stage-again.png");
}

TEST_F(LegendTower, MasteredStagesAreSweptOneByOneOrAtOnce) {
  walkIn();
  press("chuanqi");
  picture("legend-stage.png");
  EXPECT_FALSE(canTap("yingzhan"));
  press("saodang");
  notifications::post("matchresult");
  step(1);
  // Read after the single sweep, so that the difference of 20 is the price of the quick one alone.
  const int diamonds = user().teamInfo.getDiamond();
  press("quick sweep");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 20);
  press("go on");
  EXPECT_FALSE(canTap("quick sweep"));
  press("yingzhan");
  // The quick sweep ends at the best stage, 6 in this club, and the first one to be fought for is
  // the seventh.
  EXPECT_EQ(net().last("1090")["matchId"].asString(), "7");
}

TEST_F(LegendTower, ItemsAndCardsOfAQuickSweepAreInTheClubAtOnce) {
  walkIn("club.tower.best = 10");
  const int gems = user().teamInfo.getGem(), cards = user().playerDic.count();
  press("quick sweep");
  press("ok");
  picture("legend-quick-sweep.png");
  press("go on");
  EXPECT_EQ(user().teamInfo.getGem(), gems + 1);
  // The gem is counted at once, but the card is only marked for loading; the new login below
  // brings it into the list of players.
  EXPECT_EQ(user().getPlayerSyncFlag(), 1) << "a card is among it";
  expectSameAfterNewLogin(*this);
  EXPECT_EQ(user().playerDic.count(), cards + 1);
}

TEST_F(LegendTower, TheLegendMarksStayIfAResponseHasNone) {
  walkIn("club.tower.best = 10 club.yinji = 700");
  // Both sweeps answer without propNum. Reading the missing field as 0 would wipe out the 700
  // marks.
  for (const int command : {1091, 1199})
    answerWith(command, R"({"propList":[],"newMatchId":5,"newMatchStar":3,"matchLog":{},"teaminfo":{"level":80}})");
  press("quick sweep");
  press("ok");
  EXPECT_EQ(user().teamInfo.getYinji(), 700);
  press("go on");
  press("saodang");
  EXPECT_EQ(net().count("1091"), 1);
  EXPECT_EQ(user().teamInfo.getYinji(), 700);
}

TEST_F(LegendTower, ARefusedChallengeCostsNoAttempt) {
  walkIn("club.tower.stage = 8 club.tower.attempts = 1");
  net().trouble("1090", TestNet::Trouble::Refused);
  press("yingzhan");
  press("btn_text_cqsc");
  press("back");
  // The only attempt is still there. Had it been taken when the request was sent, the page would
  // show 0 and the run would be over.
  EXPECT_EQ(text("attempts"), "剩余挑战次数：1");
}

TEST_F(LegendTower, ARunThatIsOverShowsItsResult) {
  walkIn("club.tower.stage = 5 club.tower.attempts = 0");
  press("ranks");
  picture("legend-ranks.png");
  press("crest");
  EXPECT_TRUE(has("pitch"));
  press("back");
  press("close");
  press("chuanqi");
  picture("legend-result.png");
  // A run that ended at stage 5 has passed the four below it, while the best of 6 comes from an
  // earlier run.
  EXPECT_EQ(text("passed"), "4");
  EXPECT_EQ(text("best"), "6");
}

TEST_F(LegendTower, TheLessonOnTheTowerEndsWithTheFirstChallenge) {
  playLesson(17, "club.level = 17 club.tower.best = 0");
  EXPECT_EQ(net().count("1090"), 1);
}

}  // namespace
