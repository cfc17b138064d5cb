/*
 * Tests the pop that lists football prizes with the number left of each, and the pop that shows
 * won goods on a board that fits them.
 */
#include "Scenes/Common/Events/FootballPopLayer.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "tests/driver/game_test.h"

namespace {

using FootballPop = GameTest;

Ref<FootballPrizeVo> prizeOf(int left, int kinds) {
  auto prize = make<FootballPrizeVo>();
  prize->setPrizeNum(left);
  // The ids go up in fives: 701, 706, 711. Only a prize of three kinds reaches 711, the unknown
  // item announced in the test.
  for (int i = 0; i < kinds; ++i) prize->propDic.set(i, sampleItem(701 + i * 5, 7));
  return prize;
}

TEST_F(FootballPop, APrizeShowsHowManyAreLeft) {
  expectWarning("unknown item 711");
  show(make<Layer>());
  Dictionary<FootballPrizeVo> prizes;
  prizes.set(0, prizeOf(-1, 3));
  prizes.set(1, prizeOf(0, 1));
  prizes.set(2, prizeOf(12, 2));
  FootballPopLayer::show(prizes, FootballPopLayer::Trials);
  step();
  EXPECT_EQ(find("剩余0").size(), 1u);
  // The number left is repeated for each kind of goods, so the prize with two kinds shows it
  // twice.
  EXPECT_EQ(find("剩余12").size(), 2u);
  EXPECT_TRUE(has("row 2"));
  EXPECT_FALSE(has("row 3"));
  tapAt({320, 1100});
  EXPECT_TRUE(has("row 1")) << "a tap beside it closes nothing";
  tap("ok");
  EXPECT_FALSE(has("row 1"));
}

TEST_F(FootballPop, TheBoardGrowsWithTheGoods) {
  show(make<Layer>());
  float text = 0;
  for (const auto& [kinds, height] : {std::pair{3, 227}, {5, 310}, {7, 309}}) {
    auto* pop = FootballPopLayer::showProperty("won", sampleItems(kinds));
    // The height of the text is measured on the first board, whose goods take 227; the later
    // boards must then match to the unit.
    if (text == 0) text = pop->board()->height() - 227;
    EXPECT_EQ(pop->board()->height(), text + static_cast<float>(height)) << kinds;
    pop->close();
  }
}

}  // namespace
