#include "Scenes/Home/GoodsPicture.h"

#include "Util/AuditUtil.h"
#include "engine/draw/label.h"

namespace {

enum Type { Player = 1, Goods = 3 };

std::string pictureOf(const GoodsVo& goods) {
  if (goods.getGoodsType() == Player) return AuditUtil::getInstance()->getSmallCard(goods.getGoodsId());
  return format("%d.png", goods.getGoodsId());
}

}  // namespace

Ref<TapItem> goodsPicture(const GoodsVo& goods, float width) {
  auto item = make<TapItem>(pictureOf(goods));
  if (!item->hasPicture()) item->setSize(92, 92);
  if (goods.getGoodsNum() > 1) {
    auto* count = item->add(make<Label>(std::to_string(goods.getGoodsNum()), 20.0f), item->width() - 6, 4);
    count->setAnchor(1, 0);
    count->setOutline(colors::black, 2);
  }
  item->setScale(width / item->width());
  return item;
}
