#pragma once
#include "Control/TapItem.h"
#include "Scenes/Common/Goods/GoodsList.h"

// Goods side by side, or in lines of so many:
//   showGoods(row, award.propDic, {.first = {156, 48}, .width = 65, .step = 75});
//   showGoods(*row.get("pro"), rank.propDic, {.first = {60, 45}, .width = 52, .step = 60, .centred = true});
struct GoodsRow {
  Vec first{};           // the middle of the first one
  float width = 72;      // of each; 0: as large as they are
  float step = 80;       // from middle to middle
  bool centred = false;  // "first" is the middle of each line
  size_t across = 0;     // in a line; 0: all
  float down = 0;        // from line to line
  size_t most = 0;       // the rest is left out; 0: all
  bool tappable = true;  // a tap tells what they are
  bool counts = true, names = false;
  const char* origin = "0-0";  // the screen that they are shown over: an item's sources do not lead to it

  Vec place(size_t index, size_t count) const;
};

// They take the place of the goods that it showed there before, so a list's row can be filled again and again. Goods
// without a picture take no place. Their taps come just before those of the screen or pop that they stand in.
std::vector<TapItem*> showGoods(Node& on, const GoodsList& goods, const GoodsRow& row);

// The team has these goods now, or has spent them; so many times over.
void gainGoods(const GoodsList& goods, int times = 1);
void spendGoods(const GoodsList& goods, int times = 1);
