#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// Options of goodsIcon(), which returns the small picture of any goods. The widget has the name of the goods. Returns
// null for kinds without a picture.
//   add(goodsIcon(award, {.counts = true, .tells = true}), place);
struct GoodsIcon {
  bool counts = false;    // shows their number
  bool tells = false;     // a tap describes them
  bool named = false;     // shows their name below
  int priority = 0;       // for touches
  std::string over = "";  // jump tag ("4-5") of the screen below: the list of sources does not lead there again
};
Ref<TapItem> goodsIcon(const GoodsVo& goods, const GoodsIcon& icon = {});
