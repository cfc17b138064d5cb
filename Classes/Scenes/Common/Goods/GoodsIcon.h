#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// Options of goodsIcon(), which returns the small picture of any goods. The widget has the name of the goods. Returns
// null for kinds without a picture.
//   add(goodsIcon(award, {.counts = true, .tells = true}), place);
struct GoodsIcon {
  bool counts = false;  // shows their number
  bool tells = false;   // a tap shows their description
  bool named = false;   // shows their name below
  int priority = 0;     // for touches
  // The jump tag (GoodsSources.h) of the screen that shows the goods, such as "4-5", so that the list of their sources
  // does not open the same screen again.
  std::string over = "";
};
Ref<TapItem> goodsIcon(const GoodsVo& goods, const GoodsIcon& icon = {});
