#pragma once
#include "Control/TapItem.h"
#include "Scenes/Common/Goods/GoodsList.h"

// How showGoods() arranges goods, side by side or in several lines:
//   showGoods(row, award.propDic, {.first = {156, 48}, .width = 65, .step = 75});
//   showGoods(*row.get("pro"), rank.propDic, {.first = {60, 45}, .width = 52, .step = 60, .centred = true});
struct GoodsRow {
  Vec first{};           // centre of the first one
  float width = 72;      // of each picture; 0: its own width
  float step = 80;       // distance between centres
  bool centred = false;  // "first" is the middle of each line
  size_t across = 0;     // number in a line; 0: all
  float down = 0;        // distance between lines
  size_t most = 0;       // largest number to show; 0: all
  bool tappable = true;  // a tap shows their description
  bool counts = true, names = false;
  // The jump tag (GoodsSources.h) of the screen that shows the goods, so that the list of their sources does not open
  // the same screen again.
  const char* origin = "0-0";

  Vec place(size_t index, size_t count) const;
};

// Shows the goods on a node, in place of those from an earlier call, so a list's row can be filled again and again.
// Goods without a picture are left out. Taps reach the goods just before the screen or pop around them.
std::vector<TapItem*> showGoods(Node& on, const GoodsList& goods, const GoodsRow& row);

// Adds the goods to the club's data, or removes them, "times" times.
void gainGoods(const GoodsList& goods, int times = 1);
void spendGoods(const GoodsList& goods, int times = 1);
