/*
 * Tests how goods are laid out in lines and how showGoods puts them on a screen. place works out a
 * position from the index and the number of goods alone; showGoods then replaces the icons of an
 * earlier call on the same screen.
 */
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "tests/driver/game_test.h"

namespace {

Ref<GoodsVo> oneOf(int type, int id) { return make<GoodsVo>(type, id, 2); }

TEST(GoodsPlaces, GoodsAreArrangedInCentredOrFixedLines) {
  const GoodsRow centred{.first = {60, 45}, .step = 60, .centred = true};
  const GoodsRow grid{.first = {130, 0}, .step = 83, .across = 3, .down = 81};
  const GoodsRow both{.step = 100, .centred = true, .across = 3, .down = 90};
  const struct {
    const GoodsRow& row;
    size_t index, count;
    // Four centred goods start 1.5 steps left of the middle: 60 - 90 = -30. In the grid, index 6
    // opens the third line, 2 * 81 down. With both, the last line is centred by its own two goods,
    // at -50 and 50.
    Vec place;
  } cases[] = {{centred, 0, 1, {60, 45}}, {centred, 0, 4, {-30, 45}}, {centred, 3, 4, {150, 45}},
               {grid, 2, 7, {296, 0}},    {grid, 6, 7, {130, -162}},  {both, 0, 5, {-100, 0}},
               {both, 3, 5, {-50, -90}}};
  for (const auto& one : cases) EXPECT_EQ(one.row.place(one.index, one.count), one.place) << one.index;
}

TEST_F(GameTest, ShownGoodsReplaceTheLastOnesAndStayBehindPops) {
  auto* screen = show(make<WidgetLayer>(-129));
  GoodsList goods;
  goods.assign({oneOf(-7, 1), oneOf(3, 981), oneOf(3, 982)});
  showGoods(*screen, goods, {.first = {60, 60}});
  // The goods of type -7 get no icon and leave no gap: two icons come back, and the first stands
  // at 60.
  const std::vector<TapItem*> icons = showGoods(*screen, goods, {.first = {60, 60}, .width = 50});
  ASSERT_EQ(icons.size(), 2u);
  EXPECT_EQ(icons[0]->position().x, 60);
  EXPECT_FLOAT_EQ(icons[0]->box().width, 50);
  const std::string name = icons[0]->name();
  EXPECT_EQ(find(name).size(), 1u);
  EXPECT_TRUE(canTap(name));
  CsCommonPop::show("", "?", {});
  EXPECT_FALSE(canTap(name));
}

}  // namespace
