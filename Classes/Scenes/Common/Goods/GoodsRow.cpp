/*
 * Lays out goods icons on a node, and books goods into the club's data. showGoods() first collects
 * the icons that can be shown and then places them, because a centred line needs their final
 * number.
 */
#include "Scenes/Common/Goods/GoodsRow.h"

#include <algorithm>
#include <climits>

#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Util/Team/PropertyUtil.h"

namespace {

class GoodsHolder : public Node {
 public:
  // Of two nodes with the same priority, the one that entered the stage last gets a touch first: the goods before their
  // screen, and a new pop before both.
  void onEnter() override {
    const Node* host = parent();
    while (host && !host->takesTouches()) host = host->parent();
    // The icons take the priority of the nearest ancestor that takes touches, or 0 if there is
    // none.
    for (const Ref<Node>& icon : children()) icon->setTouchPriority(host ? host->touchPriority() : 0);
    Node::onEnter();
  }
};

int amountOf(const GoodsVo& goods, int times) {
  // Multiplies in long long, so a huge product stops at INT_MAX instead of overflowing.
  return static_cast<int>(std::clamp<long long>(1LL * goods.getGoodsNum() * times, INT_MIN, INT_MAX));
}

}  // namespace

Vec GoodsRow::place(size_t index, size_t count) const {
  const size_t line = across ? index / across : 0, before = line * across;
  const size_t inLine = across ? std::min(across, count - before) : count;
  const float column = static_cast<float>(index - before) - (centred ? static_cast<float>(inLine - 1) / 2 : 0);
  return first + Vec{step * column, -down * static_cast<float>(line)};
}

std::vector<TapItem*> showGoods(Node& on, const GoodsList& goods, const GoodsRow& row) {
  // Loops over a copy, since remove() changes the children.
  for (const Ref<Node>& child : std::vector(on.children()))
    if (as<GoodsHolder>(child.get())) child->remove();
  const auto holder = make<GoodsHolder>();
  std::vector<TapItem*> icons;
  for (const Ref<GoodsVo>& one : goods) {
    if (row.most && icons.size() == row.most) break;
    const Ref<TapItem> icon =
        goodsIcon(*one, {.counts = row.counts, .tells = row.tappable, .named = row.names, .over = row.origin});
    if (!icon || icon->width() <= 0) continue;
    if (row.width > 0) icon->setScale(row.width / icon->width());
    icon->setRefusesHidden(true);
    icons.push_back(holder->add(icon));
  }
  for (size_t i = 0; i < icons.size(); ++i) icons[i]->setPosition(row.place(i, icons.size()));
  on.add(holder);
  return icons;
}

void gainGoods(const GoodsList& goods, int times) {
  for (const Ref<GoodsVo>& one : goods)
    PropertyUtil::updateProperty(one->getGoodsType(), one->getGoodsId(), amountOf(*one, times));
}

void spendGoods(const GoodsList& goods, int times) {
  for (const Ref<GoodsVo>& one : goods)
    PropertyUtil::updatePropertyDecrease(one->getGoodsType(), one->getGoodsId(), amountOf(*one, times));
}
