#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// The small widget of any goods, named after them; none for kinds that have no picture.
//   add(goodsIcon(award, {.counts = true, .tells = true}), place);
struct GoodsIcon {
  bool counts = false;    // their number stands on it
  bool tells = false;     // a tap shows what they are
  bool named = false;     // their name stands below it
  int priority = 0;       // of its touches
  std::string over = "";  // "4-5": the screen that shows it; what the tap shows does not lead there then
};
Ref<TapItem> goodsIcon(const GoodsVo& goods, const GoodsIcon& icon = {});
