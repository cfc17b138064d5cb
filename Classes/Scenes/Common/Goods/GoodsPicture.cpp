#include "Scenes/Common/Goods/GoodsPicture.h"

#include "Util/Team/PropertyUtil.h"

Ref<TapItem> goodsPicture(const GoodsVo& goods, float width, int priority) {
  Ref<TapItem> item = PropertyUtil::getInstance()->CreateProperty2(goods, true, priority != 0, priority, "0-0");
  if (!item) item = make<TapItem>();
  if (item->width() > 0) item->setScale(width / item->width());
  return item;
}
