/*
 * Builds a goods icon scaled to a given width, with an empty item in place of a missing icon.
 */
#include "Scenes/Common/Goods/GoodsPicture.h"

#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/Fit.h"

Ref<TapItem> goodsPicture(const GoodsVo& goods, float width, int priority) {
  Ref<TapItem> item = goodsIcon(goods, {.counts = true, .tells = priority != 0, .priority = priority});
  if (!item) item = make<TapItem>();
  scaleToWidth(*item, width);
  return item;
}
