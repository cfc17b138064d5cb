/*
 * Makes goods of type 3 for the sample screens, one at a time or as a list.
 */
#pragma once
#include "Scenes/Common/Goods/GoodsList.h"

inline Ref<GoodsExVo> sampleItem(int id, int count) { return make<GoodsExVo>(3, id, count); }

// Up to seven kinds of items.
inline GoodsList sampleItems(int kinds) {
  // The amount grows with the number of kinds: 3 gives 714, 713 and 701, with 30 of each.
  static constexpr int kItems[] = {714, 713, 701, 706, 717, 732, 742};
  GoodsList goods;
  for (int i = 0; i < kinds; ++i) goods.push_back(sampleItem(kItems[i], 10 * kinds));
  return goods;
}
