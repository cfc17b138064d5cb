#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// Options of goodsIcon(), which returns the small picture of any goods. The widget has the name of the goods. Returns
// null for kinds without a picture.
//   add(goodsIcon(award, {.counts = true, .tells = true}), place);
struct GoodsIcon {
  bool counts = false;  // shows their number
  bool tells = false;   // a tap describes them
  bool named = false;   // shows their name below
  int priority = 0;     // for touches
  // jump tag of the screen below (GoodsSources.h), such as "4-5": the list of sources does not lead there again
  std::string over = "";
};
Ref<TapItem> goodsIcon(const GoodsVo& goods, const GoodsIcon& icon = {});
