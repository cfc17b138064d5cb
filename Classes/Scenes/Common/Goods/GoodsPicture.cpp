#include "Scenes/Common/Goods/GoodsPicture.h"

#include "Scenes/Common/Labels/Fit.h"
#include "Util/Team/PropertyUtil.h"

Ref<TapItem> goodsPicture(const GoodsVo& goods, float width, int priority) {
  Ref<TapItem> item = PropertyUtil::getInstance()->CreateProperty2(goods, true, priority != 0, priority, "0-0");
  if (!item) item = make<TapItem>();
  scaleToWidth(*item, width);
  return item;
}
