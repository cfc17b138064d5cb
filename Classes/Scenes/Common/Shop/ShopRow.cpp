/*
 * Builds the parts of a shop's row around one MallGoodsVo; the page decides which parts to add.
 * Buttons and package icons carry the entry as their user object, so that a handler shared by all
 * rows can tell which goods were tapped. The parts depend on each other in one place:
 * addCoinPrice() leaves the node of a diamond price in diamonds_, and addBuyButton() reads it.
 */
#include "Scenes/Common/Shop/ShopRow.h"

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/base/text.h"
#include "engine/scene/taps.h"

namespace {

// Translates an entry into the record that goodsIcon() takes. The amount is fixed at 1, so the
// number of pieces in the offer is not passed on to the icon.
Ref<GoodsExVo> shownGoods(const MallGoodsVo& entry) {
  auto goods = make<GoodsExVo>(entry.getType(), entry.getGoodsId(), 1);
  goods->setId(entry.getId());
  goods->setLevel(1);
  goods->setIcon1(entry.getIcon());
  goods->setIcon2(entry.getIcon2());
  goods->setIcon3(entry.getIcon3());
  goods->setName(entry.getCardName());
  goods->setDesc(entry.getDesc());
  goods->propList = entry.packageList;
  return goods;
}

}  // namespace

ShopRow::ShopRow(const Ref<MallGoodsVo>& goods) : Sprite("panel007.png"), goods_(goods) { setAnchor(0, 0); }

void ShopRow::addIcon(const char* origin, const Call<Node*>& packageTapped, bool touchable) {
  const Ref<TapItem> icon = goodsIcon(*shownGoods(*goods_), {.tells = touchable, .over = origin});
  if (!icon) return;
  const Vec place{icon->width() / 2 + 10, height() / 2};
  if (packageTapped && goods_->getType() == goods::kPackage) {
    add(make<Sprite>("propertybkg000.png"), place);
    // ShopPage::packageCallback() takes the list of contents from this object, so it has to be set
    // for each icon that gets the handler.
    icon->setUserObject(goods_);
    icon->setSelectorWithTarget(packageTapped);
  }
  add(icon, place);
}

void ShopRow::addPrice(const TextKey& text, float priceX) {
  constexpr Vec kPlace{118, 40};
  // priceX selects one of three layouts. With kInText the text takes the price in itself; with
  // kBehindText the price follows the caption, so a caption 60 wide puts it at 118 + 60 = 178;
  // other values are the x of the price.
  if (priceX == ShopKind::kInText) return void(addText(*this, text.text(goods_->getPrice()), kPlace, {.size = 22}));
  const Label* caption = addText(*this, text.text(), kPlace, {.size = 22});
  if (priceX == ShopKind::kBehindText) priceX = kPlace.x + caption->width();
  addText(*this, std::to_string(goods_->getPrice()), {priceX, kPlace.y}, {.size = 22});
}

void ShopRow::addCoinPrice(Currency coin, Vec place, bool discounted, float gap) {
  auto* price = add(make<LabelCoin>(std::to_string(goods_->getPrice()), 20.0f, coin), place);
  price->setColor(colors::white);
  if (coin == Currency::Diamond) diamonds_ = price;
  if (!discounted) return;
  auto* strike = add(make<Sprite>("model_line3.png"), place);
  strike->setAnchor(0, 0.5f);
  // Stretches the line to the width of the number: 60 for the number and 40 for the picture give a
  // scale of 1.5. The check prevents a division by zero if the picture has no width.
  if (strike->width() > 0) strike->setScale(price->getLabel()->width() / strike->width(), 1);
  const std::string now = texts::worldrank("xianjia2", goods_->getDiscountPrice());
  auto* lower = add(make<LabelCoin>(now, 20.0f, coin), place.x + price->width() + gap, place.y);
  lower->setColor(colors::white);
  // diamonds_ was set above if the currency is diamonds. It now moves on to the reduced price,
  // which is the one to be paid; with other currencies it stays null.
  if (diamonds_) diamonds_ = lower;
}

void ShopRow::addLimit(bool byType, Vec place) {
  // Without byType the entry's own type is ignored, and the daily text is used. With it, types
  // other than daily and per account get the general text.
  const int type = byType ? goods_->getBuyType() : MallGoodsVo::kDaily;
  const char* key = type == MallGoodsVo::kDaily        ? "dayXiangou"
                    : type == MallGoodsVo::kPerAccount ? "userXiangou"
                                                       : "Xiangou";
  addLimit(TextKey{texts::worldrank, key}, place);
}

void ShopRow::addLimit(const TextKey& text, Vec place) {
  if (goods_->getBuyCount() < 1) return;
  addText(*this, text.text(goods_->getBoughtCount(), goods_->getBuyCount()), place)->setName("limit");
}

void ShopRow::addBadge(const char* picture) {
  const auto badge = make<Sprite>(picture);
  badge->setName(picture);
  add(badge, badge->width() / 2 + 8, height() / 2 + 20);
}

void ShopRow::addDiscountBadge() {
  addBadge(goods_->getActivityType() == MallGoodsVo::kTimedDiscount ? "zhekou_icon2.png" : "zhekou_icon1.png");
}

void ShopRow::addHotBadge() {
  if (goods_->getHotStatus() == 1) addBadge("zhekou_icon3.png");
}

void ShopRow::addTimer(GoodsTimer::Mode mode, const Call<GoodsTimer*>& end) {
  auto* timer = add(make<GoodsTimer>(mode), 585, 97);
  timer->setColor({255, 210, 0});
  // The handler is set before the finish time, so it is in place once the timer knows when to end.
  timer->onEnd(end);
  timer->setFinishTime(goods_->getFinishTime());
}

ControlButton* ShopRow::addButton(const Ref<ControlButton>& button, const char* name) {
  // The id makes the name unique among the goods of a list, for example "buy 17".
  button->setName(formatted("%s %d", name, goods_->getId()));
  button->setUserObject(goods_);
  return add(button, 535, height() / 2);
}

ControlButton* ShopRow::addBuyButton(const Tap& tap) {
  auto* buy =
      addButton(GmControl::createButton("goumai001_1t.png", "goumai001_2t.png", "goumai001_3t.png", tap), "buy");
  buy->setEnabled(!goods_->isSoldOut());
  // diamonds_ is null if no diamond price was added before this call, which is why the price has
  // to come first.
  taps::markPrice(*buy, true, diamonds_);
  return buy;
}

void ShopRow::addResetButton(const Tap& tap) {
  addButton(GmControl::createButton("reset002_1t.png", "reset002_2t.png", tap), "reset");
}
