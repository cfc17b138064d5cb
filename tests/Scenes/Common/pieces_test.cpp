/*
 * Picks pieces in the list of kits and checks that the last choice is the one handed over.
 */
#include "Scenes/Squads/Cloth/ClothDebrisListLayer.h"
#include "tests/driver/game_test.h"

namespace {

struct Taker : Object {
  std::string taken;
  void take(Object* item) { taken = as<ConfigClothDebrisItem>(item)->clothVo.getDebrisName(); }
};

TEST_F(GameTest, ThePlayerPicksThePiecesOfOneKit) {
  Taker taker;
  show(make<ClothDebrisListLayer>())->onPick({&taker, &Taker::take});
  step(0.5f);
  EXPECT_TRUE(shows("拥有："));
  const std::string second = text("kitPieces 2");
  // The second choice replaces the first.
  tap(node("kitPieces 1")->find("choose"));
  tap(node("kitPieces 2")->find("choose"));
  tap("queding");
  // Any text starts with an empty one, so without this check the comparison below would pass even
  // if nothing was taken.
  ASSERT_FALSE(taker.taken.empty());
  EXPECT_TRUE(second.starts_with(taker.taken)) << second;
}

}  // namespace
