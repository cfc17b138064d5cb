/*
 * Draws the goods of wish packages into slots and converts choices between text and ids. fill()
 * builds on icon() and on clear(), which finds earlier pictures by the tag kWishIcon. chosen() and
 * textOf() are counterparts, except that textOf() sorts the ids and drops the zeros.
 */
#include "Scenes/Trades/WishPackage/WishParts.h"

#include <algorithm>

#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Helpers/Util.h"
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

namespace {

constexpr int kWishIcon = 901;
constexpr float kSlotIcon = 100;

void addPackageNum(Node& icon, const GoodsExVo& goods) {
  // The plain number is used if it is positive, otherwise the big one. If neither reaches 1, the
  // package gets no plate.
  const long long number = goods.getGoodsNum() > 0 ? goods.getGoodsNum() : goods.getBigNum();
  if (number < 1) return;
  auto* plate = icon.add(make<Sprite>("num_mask.png"));
  plate->setPosition(icon.width() - plate->width() / 2 - 2, icon.height() - plate->height() / 2 - 2);
  auto* label = plate->add(make<Label>(formatted("x%d", number), 22.0f, Color{255, 170, 0}));
  label->setAnchor(0.5f, 0.5f);
  label->setPosition(plate->width() - label->width() / 2 - 5, plate->height() / 2);
}

}  // namespace

Ref<TapItem> wish::icon(const GoodsExVo& goods, float width) {
  Ref<TapItem> made = goodsIcon(goods, {.counts = true, .over = "2"});
  // Goods without an icon give an empty TapItem, so callers can use the result without a test for
  // null.
  if (!made) return make<TapItem>();
  if (goods.getGoodsType() == goods::kPackage) addPackageNum(*made, goods);
  scaleToWidth(*made, width);
  return made;
}

// The loop is needed because a background and an icon can carry the same tag in one slot.
void wish::clear(Widget& slot) {
  while (Node* before = slot.child(kWishIcon)) before->remove();
}

TapItem* wish::fill(Widget& slot, const GoodsExVo& goods, bool plate) {
  clear(slot);
  if (plate && goods.getGoodsType() == goods::kPackage)
    slot.addNode(make<Sprite>("propertybkg000.png"), 0, 0, 0, kWishIcon);
  return slot.addNode(icon(goods, kSlotIcon), 0, 0, 0, kWishIcon);
}

void wish::showDiamonds(Widget& slot, int diamonds) { fill(slot, GoodsExVo(goods::kItem, item::kDiamond, diamonds)); }

std::vector<int> wish::chosen(const std::string& idStr) {
  std::vector<int> wishes;
  // "3-7-12" becomes {3, 7, 12, 0, 0, 0}. Pieces after the sixth are ignored, and the result has
  // six entries even for a short text, so callers may index it by slot.
  for (const std::string& piece : Util::split(idStr, "-"))
    if (wishes.size() < kSlots) wishes.push_back(std::max(toInt(piece), 0));
  wishes.resize(kSlots);
  return wishes;
}

std::string wish::textOf(std::vector<int> wishes) {
  // The sort works on the function's own copy. {12, 0, 3, 7, 0, 0} puts the zeros first, and
  // skipping them leaves "3-7-12" without a leading dash.
  std::ranges::sort(wishes);
  std::string text;
  for (const int wish : wishes)
    if (wish > 0) text += formatted(text.empty() ? "%d" : "-%d", wish);
  return text;
}
