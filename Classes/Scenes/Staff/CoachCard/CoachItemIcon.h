#pragma once
#include "Control/TapItem.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsIcon.h"

// Returns the icon of an item, with a width in points. A tap on it shows what the item is. A count of 0 is not shown.
inline Ref<TapItem> coachItemIcon(int item, float width, int count = 0, int touchPriority = 0) {
  Ref<TapItem> icon =
      goodsIcon(GoodsVo(goods::kItem, item, count), {.counts = count > 0, .tells = true, .priority = touchPriority});
  icon->setScale(width / icon->width());
  return icon;
}
