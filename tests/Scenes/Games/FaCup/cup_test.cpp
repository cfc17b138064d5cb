// The run with the ball, as a player plays it.
#include "Scenes/Games/FaCup/FaCupGameLayer.h"
#include "engine/base/json.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"

namespace {

// The game is reached through the daily panel, which stays beneath it and shows the points
// afterwards.
struct FaCup : GamePanelTest {
  void openGame() {
    enterPanel("EveryDayLayer", 1009);
    press("game 2");
    press("start");
  }
};

TEST_F(FaCup, AFinishedRunIsReportedOnceAndCountsInTheTotal) {
  openGame();
  // Nobody steers here, so the run ends by itself; the title with the score marks the end.
  ASSERT_TRUE(waitFor("title", 60));
  const std::string score = text("title");
  EXPECT_GT(toInt(score), 2);
  EXPECT_EQ(sent("1793", "score"), score);
  EXPECT_EQ(sent("1793", "activityId"), "550052");
  step(1);
  // A tap anywhere on the result closes the game. The second before it gives the result time to
  // accept taps.
  tapAt({320, 480});
  step(0.5f);
  EXPECT_FALSE(has("game"));
  EXPECT_EQ(text("today"), score);
  press("back");
  EXPECT_EQ(text("total"), score);
  EXPECT_EQ(net().count("1793"), 1);
}

// Three rankings are kept: the week's sum, the best of the day and the sum over all weeks. After
// 1000 and 300 on two days they hold 1300, 300 and 1300; in the next week only the last keeps its
// value.
TEST_F(FaCup, TheRunsOfAWeekAreRankedAndRewarded) {
  // Packs the player's score from the three rankings into one text, so they are compared together.
  const auto scores = [this] {
    return compactJson(onServer("list(ask(1636).list, function(ranking) return ranking.myScore end)"));
  };
  onServer("ask(1793, {activityId = 550052, type = 1, score = 1000})");
  setTime("2026-03-06 10:00:00");
  onServer("ask(1793, {activityId = 550052, type = 1, score = 300})");
  EXPECT_EQ(scores(), "[1300,300,1300]");
  EXPECT_EQ(onServer("club.mailGoods[1635][1].num"), 300) << "the best of Wednesday";
  // A Tuesday, so both the day and the week of the runs are over.
  setTime("2026-03-10 10:00:00");
  EXPECT_EQ(scores(), "[0,0,1300]");
  EXPECT_EQ(onServer("#club.mailGoods[1635]"), 7);
}

TEST_F(FaCup, ARunWithoutNetworkIsReportedOnceTheNetworkIsBack) {
  openGame();
  // The network fails only after the game has opened, so that the run can start and just its
  // report is affected.
  net().trouble("", TestNet::Trouble::NoConnection);
  ASSERT_TRUE(waitFor("title", 60));
  step(1);
  net().trouble("", TestNet::Trouble::None);
  // The score is read before ok sends the report again, as the title is gone once the result is
  // closed.
  const std::string score = text("title");
  press("ok");
  tapAt({320, 480});
  step(0.5f);
  EXPECT_EQ(text("today"), score);
}

// A missed obstacle brings the wolf one step closer: a low one needs a jump and a high one a
// slide. A bonus caught by jumping sends it back one step, but not below 0. The ball alone changes
// nothing, and at 5 the wolf comes no nearer.
TEST_F(FaCup, ObstaclesAndBonusesMoveTheWolf) {
  constexpr int kNone = PlayerRole::Run, kJump = PlayerRole::Jump, kSlide = PlayerRole::Slide;
  const struct {
    int barrier, move, before, after;
  } cases[] = {{BarrierItem::Low, kNone, 0, 1},   {BarrierItem::Low, kJump, 0, 0},   {BarrierItem::Low, kSlide, 0, 1},
               {BarrierItem::High, kNone, 0, 1},  {BarrierItem::High, kSlide, 0, 0}, {BarrierItem::Bonus, kNone, 2, 2},
               {BarrierItem::Bonus, kJump, 2, 1}, {BarrierItem::Bonus, kJump, 0, 0}, {BarrierItem::Ball, kNone, 1, 1},
               {BarrierItem::High, kNone, 5, 5}};
  for (const auto& [barrier, move, before, after] : cases) {
    auto* field = show(make<Layer>());
    const float ground = field->height() / 2 - 200;
    auto* player = field->add(make<PlayerRole>(), 150, ground);
    auto* wolf = field->add(make<WolfRole>(), -15, ground);
    player->setStatus(PlayerRole::Run);
    // The wolf is moved up step by step, as each move has to finish before the next begins.
    for (int i = 0; i < before; ++i) {
      wolf->setSpeedStatus(WolfRole::Forward);
      step(0.9f);
    }
    // The obstacle refers to the player and the wolf, so it is added after both, and after the
    // wolf has reached its starting step.
    field->add(make<BarrierItem>(barrier, *player, *wolf))->setPosition(BarrierItem::startOf(barrier, field->height()));
    step(1);
    // The move starts one second after the obstacle, so that it is under way when the two meet.
    player->setStatus(move);
    step(1.5f);
    EXPECT_EQ(wolf->step(), after) << barrier << " " << move;
    close();
  }
}

TEST_F(FaCup, AShotEarnsAHundredPointsAndIsOfferedOnlyWhileTheWolfIsFarBehind) {
  auto* game = show(make<FaCupGameLayer>());
  game->addBarrier(BarrierItem::Ball);
  step(0.5f);
  press("shoot");
  step(1.5f);
  // Running earns points as well, so only the full hundreds are compared.
  EXPECT_EQ(toInt(text("score")) / 100, 1);
  EXPECT_EQ(game->wolf().step(), 1);
  // Two more steps bring the wolf from 1 to 3, which is too close for a shot to be offered.
  for (int i = 0; i < 2; ++i) {
    game->wolf().setSpeedStatus(WolfRole::Forward);
    step(0.9f);
  }
  game->addBarrier(BarrierItem::Ball);
  step(0.5f);
  EXPECT_FALSE(has("shoot"));
}

}  // namespace
