/*
 * Draws four kinds of cards with the largest possible star number and limits how many nodes they
 * may create.
 */
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "tests/driver/game_test.h"

namespace {

// The largest int. One node for each star would exhaust time and memory long before the check.
constexpr int kNoMeasure = std::numeric_limits<int>::max();

TEST_F(GameTest, CardsWithAHugeNumberOfStarsAreDrawnWithFewNodes) {
  auto player = make<ConfigCardItem>(*user().playerDic.at(9000000001));
  player->playerVo.setHonourStaus(1);
  player->playerVo.setHonourStar(kNoMeasure);
  auto equipment = make<ConfigEquipItem>();
  equipment->equipVo.setStar(kNoMeasure);
  auto coach = make<ConfigCoachItem>();
  coach->coachVo.setStar(kNoMeasure);
  auto clerk = make<ConfigClerkItem>();
  clerk->clerkVo.setStar(kNoMeasure);
  // Counted before the screen is made, so the limit of 150 covers the layer and all four cards
  // together.
  const int before = Node::alive();
  const auto screen = make<Layer>();
  screen->add(make<CardItem>())->setConfigData(player);
  screen->add(make<EquipBigItem>())->setConfigData(equipment);
  screen->add(make<CoachBigItem>())->setConfigData(coach);
  screen->add(make<ClerkBigItem>())->setConfigData(clerk);
  show(screen);
  EXPECT_LT(Node::alive() - before, 150);
  takeWarnings();  // there are no pictures for such a star
}

}  // namespace
