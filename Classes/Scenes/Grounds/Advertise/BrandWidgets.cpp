/*
 * Draws the parts that brands have in common on the advertising pages: stars, title, clock and the
 * amount behind a caption. The functions look up their widgets by name, so the layout passed in
 * must contain those names.
 */
#include "Scenes/Grounds/Advertise/BrandWidgets.h"

#include "Data/Names/Items.h"
#include "Scenes/Common/Labels/InLine.h"

namespace {

// Goods without an icon of their own here are displayed as coins.
Currency currencyOf(int goodsId) {
  constexpr int kStreamer = 778, kFans = 1030;
  switch (goodsId) {
    case item::kGem:
      return Currency::Gem;
    case item::kDiamond:
      return Currency::Diamond;
    case item::kEvolveStone:
      return Currency::EvolveStone;
    case kStreamer:
      return Currency::Streamer;
    case kFans:
      return Currency::Fans;
    default:
      return Currency::Coin;
  }
}

}  // namespace

// All five stars are set each time, so a reused card loses the surplus ones.
void showStars(Widget& card, int stars) {
  for (int i = 1; i <= 5; ++i) {
    auto* star = card.get<ImageView>(formatted("img_star%d", i));
    star->load("rl_star_1t.png");
    star->setVisible(i <= stars);
  }
}

void showBrand(ImageView& ground, const AdBrandVo& brand, Widget& card) {
  ground.load(formatted("ad_item_bg%d.png", brand.getIcon()));
  card.get<ImageView>("img_title")->load(formatted("ad_sign_title%d.png", brand.getName()));
  showStars(card, brand.getStar());
  card.setVisible(true);
}

// For 180243 seconds: 180243 / 3600 = 50 hours, 3004 / 60... leaves 4 minutes and 3 seconds, so
// "50:04:03".
std::string dayClock(long long seconds) {
  return texts::advertise("advertisetime", seconds / 3600, seconds / 60 % 60, seconds % 60);
}

CommonTimer* addCountdown(Widget& bar, const char* caption) {
  const Widget* before = bar.get(caption);
  auto* timer = bar.addNode(make<CommonTimer>(), rightOf(*before) - 2, -1, 0, 101);
  timer->setName("countdown");
  timer->setColor(kAdvertiseOrange);
  timer->setTimeFontSize(18);
  timer->setLabAnchorPoint({0, 0.5f});
  timer->setCustomFormat(texts::advertise("advertisetime"), CommonTimer::HoursMinutesSeconds);
  return timer;
}

// The label is added to the caption's parent, not to the caption, so it must be hidden separately.
// The parent keeps it alive and label_ only refers to it weakly.
void AmountBehind::show(Widget& caption, Currency currency, const std::string& amount) {
  hide();
  const auto label = make<LabelCoin>(amount, 20.0f, currency);
  label->setColor(kAdvertiseOrange);
  label->setName("amount");
  const Vec place = behind(caption, 2);
  static_cast<Widget*>(caption.parent())->addNode(label, place.x, place.y, caption.z());
  label_ = label;
}

void AmountBehind::showReward(Widget& caption, const GoodsExVo* reward) {
  hide();
  // Without a reward, or with an id of 0 or less, the former amount is gone and nothing replaces
  // it.
  if (reward && reward->getGoodsId() > 0)
    show(caption, currencyOf(reward->getGoodsId()), std::to_string(reward->getGoodsNum()));
}

void AmountBehind::hide() {
  // label_ is empty before the first amount and after the label was destroyed along with its
  // parent.
  if (label_) label_->remove();
}
