// The games of the legends, as a player plays them.
#include <set>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Games/LegendGame/ActivityHitVolesLayer.h"
#include "Scenes/Games/LegendGame/HitVolesLayer.h"
#include "Scenes/Games/LegendGame/SuyaLayer.h"
#include "Scenes/Home/Daily/EveryDayLayer.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"

namespace {

struct LegendGames : GamePanelTest {
  void enter() { enterPanel("EveryDayLayer", 1009); }
  // Hits every vole that is up. Returns the score that these hits should give.
  int hitVoles() {
    constexpr int kScores[] = {20, 10, 10, 10, -30, 30};
    int score = 0;
    for (int i = 1; i <= 9; ++i) {
      const auto* vole = node<Voles>(formatted("vole %d", i));
      if (vole->state() != Voles::Up) continue;
      const int type = vole->type();
      tapAt(vole->toWorld(Vec{0, 285}));
      if (vole->state() == Voles::Hit) score += kScores[type - 1];
    }
    return score;
  }
  int playVoles() {
    int score = 0;
    for (step(0.2f); node<MiniGame>("game")->takesTouches(); step(0.2f)) score += hitVoles();
    return score;
  }
  SuyaBlock* tile(const char* name, int row) {
    for (Node* found : find(name))
      if (auto* block = as<SuyaBlock>(found); block && block->row() == row) return block;
    return nullptr;
  }
  void tapTile(const char* name, int row) {
    SuyaBlock* block = tile(name, row);
    ASSERT_TRUE(block);
    tapAt(block->toWorld(block->size().middle()));
    step(0.15f);
  }
};

TEST_F(LegendGames, EachFinishedGameCountsOnceInThePanelAndInTheRanking) {
  enter();
  EXPECT_EQ(text("total"), "0");
  press("game 3");

  press("game 0");
  EXPECT_EQ(text("best"), "210");
  pressAndWait("start", 2);
  const int hit = playVoles();
  step(1.5f);
  EXPECT_GT(hit, 210);
  EXPECT_TRUE(shows(texts::activity("suyatext3", hit)));
  press("ok");
  EXPECT_EQ(text("best"), std::to_string(hit));
  EXPECT_EQ(text("today"), std::to_string(hit));
  press("back");
  EXPECT_EQ(text("total"), std::to_string(hit));

  press("game 1");
  press("start");
  tapTile("wrong", 0);
  tapTile("target", 1);
  tapTile("target", 0);
  for (int i = 0; i < 12; ++i) tapTile("target", 1);
  tapTile("target", 2);
  tapTile("target", 0);
  tapTile("wrong", 1);
  step(0.5f);
  EXPECT_EQ(sent("1793", "score"), "13");
  EXPECT_EQ(sent("1793", "activityId"), "550206");
  press("ok");
  press("back");
  EXPECT_EQ(text("total"), std::to_string(hit + 13));
  EXPECT_EQ(net().count("1793"), 2);

  press("ranks");
  EXPECT_EQ(text("own score"), texts::activity("flip_myscore", hit + 13));
}

TEST_F(LegendGames, AGameThatIsLeftAfterItsTimeIsUpStillCounts) {
  enter();
  press("game 0");
  pressAndWait("start", 2);
  step(20);
  press("back");
  EXPECT_EQ(net().count("1793"), 0) << "the game was given up";
  press("game 0");
  pressAndWait("start", 1.7f);
  const int hit = playVoles();
  press("back");
  EXPECT_EQ(net().count("1793"), 1);
  EXPECT_EQ(text("total"), std::to_string(hit));
}

TEST_F(LegendGames, AScoreWithoutAResponseIsSentAgainAndCountsOnce) {
  using enum TestNet::Trouble;
  enter();
  press("game 1");
  const struct {
    TestNet::Trouble trouble;
    bool again;
    int sent, counted;
  } cases[] = {{NoConnection, true, 2, 1}, {Lost, true, 1, 1}, {NoConnection, false, 1, 0}, {Refused, false, 1, 0}};
  for (const auto& [trouble, again, sent, counted] : cases) {
    const int before = toInt(text("today"));
    net().forget();
    press("start");
    tapTile("wrong", 0);
    tapTile("target", 0);
    net().troubleOnce("1793", trouble);
    tapTile("wrong", 1);
    step(0.5f);
    if (trouble != Refused) {
      net().troubleOnce("1796", again ? NoConnection : None);
      press(again ? "ok" : "cancel");
      if (again) press("ok");  // retries, still without network
      if (again) press("ok");  // closes the result
    }
    EXPECT_EQ(net().count("1793"), sent) << static_cast<int>(trouble);
    EXPECT_EQ(toInt(text("today")), before + counted) << static_cast<int>(trouble);
    step(3);
  }
}

TEST_F(LegendGames, TheDailyHubOffersTheTileGameWithoutAnActivity) {
  enter();
  as<IconHub>(LayerController::getInstance()->getCurSubLayer())->openPage(EveryDayLayer::kTiles);
  step(0.5f);
  press("start");
  tapTile("wrong", 0);
  tapTile("target", 0);
  tapTile("wrong", 1);
  step(0.5f);
  EXPECT_EQ(sent("1793", "activityId"), "0");
  press("ok");
  press("activityicon 1009");
  EXPECT_FALSE(has("best"));
}

TEST_F(LegendGames, ANegativeScoreIsSentAsItsAmountAndAType) {
  const struct {
    int score;
    const char *sent, *type;
  } cases[] = {{-30, "30", "2"}, {0, "0", "1"}, {45, "45", "1"}};
  for (const auto& [score, amount, type] : cases) {
    const auto model = make<ActivityLegendGameModel>();
    model->gameGainScore(7, score, {});
    step(0.1f);
    EXPECT_EQ(sent("1793", "score"), amount);
    EXPECT_EQ(sent("1793", "type"), type);
  }
}

TEST(VoleWaves, LaterWavesOfVolesAreLargerAndStayUpForLessTime) {
  const struct {
    int first, last;
    size_t holes;
    float stay;
    size_t different;  // least number of different holes in a wave
  } waves[] = {{1, 8, 1, 1.5f, 1}, {9, 18, 2, 1.3f, 1}, {19, 26, 3, 1.1f, 2}, {27, 60, 3, 0.9f, 3}};
  for (const auto& expected : waves)
    for (int number = expected.first; number <= expected.last; ++number) {
      const VoleWave wave = VoleWave::draw(number);
      EXPECT_EQ(wave.holes.size(), expected.holes) << number;
      EXPECT_EQ(wave.stay, expected.stay) << number;
      EXPECT_GE(std::set(wave.holes.begin(), wave.holes.end()).size(), expected.different) << number;
    }
}

}  // namespace
