/*
 * Draws one package in detail and works out how far its discount bar is filled. The constructor
 * creates the fixed parts once, and show then overwrites texts, goods and marks, so it can be
 * called again for each newly chosen package. showDiscounts divides the bar into equal sections,
 * one for each discount, and percentOf uses the same division, which keeps the filled part in line
 * with the marks. The board doesn't buy anything itself; its owner attaches a handler to the
 * button.
 */
#include "Scenes/Offers/Funds/WorthyPackageBoard.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"

namespace {

constexpr float kBarLength = 496;
// As the remaining count, this means that the package can be bought without limit.
constexpr int kAnyNumber = -1;

// Centres a caption and its value, side by side, in their parent.
void putSideBySide(TextView& caption, TextView& value) {
  // Both texts are placed by their middle. With widths of 60 and 20 the caption moves to -10 and
  // covers -40 to 20, and the value moves to 30 and covers 20 to 40.
  caption.setX(-value.width() / 2);
  value.setX(caption.width() / 2);
}

}  // namespace

WorthyPackageBoard::WorthyPackageBoard() : ImageView("commonpop.png") {
  setNineSlice({13, 16, 413, 252});
  setSize({602, 575});
  name_ = add(make<TextView>("", 24.0f), 0, 114);
  track_ = add(make<ImageView>("worthy_pur_pro1.png"), 0, 14);
  bar_ = addNode(make<ProgressBar>(make<Sprite>("worthy_pur_pro2.png")), 0, 14);
  bar_->setAnchor(0.5f, 0.5f);
  countCaption_ = add(make<TextView>("", 16.0f), 0, -45);
  count_ = add(make<TextView>("0", 16.0f, colors::orange), 0, -45);
  count_->setName("count");
  buy_ = add(make<Button>("goumai002_1t.png", "goumai002_2t.png", "goumai002_3t.png"), 0, -242);
  buy_->setName("buy");
  costCaption_ = add(make<TextView>(texts::activity("worthypurtip4"), 16.0f), 0, -206);
  cost_ = addNode(make<LabelCoin>("0", 16.0f, Currency::Diamond), 0, -206);
  cost_->setName("cost");
  cost_->setColor(colors::orange);
  addPrices();
}

// Creates goods_ as an empty box, which show fills with the goods of the current package.
void WorthyPackageBoard::addPrices() {
  auto* board = add(makeFrame({576, 110}), 0, -133);
  goods_ = board->add(make<Widget>(), -210, 0);
  addText<TextView>(*board, texts::activity("yuanjia3"), {120, 16}, {.size = 16});
  addText<TextView>(*board, texts::activity("xianjia3"), {120, -16}, {.size = 16});
  price_ = addText<TextView>(*board, "0", {172, 16}, {.size = 16, .color = {19, 243, 215}});
  strike_ = addFromLeft(*board, make<ImageView>("slash1.png"), {165, 16});
  nowPrice_ = addText<TextView>(*board, "0", {172, -16}, {.size = 16});
  for (const float y : {16.0f, -16.0f}) board->add(make<ImageView>("diamond.png"), 250, y);
}

void WorthyPackageBoard::show(const WorPurPkgInfo& package) {
  const bool limited = package.getRemainBuyCount() != kAnyNumber;
  name_->setText(package.getPackageName());
  showDiscounts(package);
  showGoods(*goods_, package.propDic, {.width = 64, .step = 88});
  // A limited package shows how many purchases remain, an unlimited one how many were made; the
  // caption changes with the number.
  countCaption_->setText(texts::activity(limited ? "worthypurtip5" : "worthypurtip3"));
  count_->setText(limited ? package.getRemainBuyCount() : package.getBuyCount());
  putSideBySide(*countCaption_, *count_);
  price_->setText(package.getPrice());
  nowPrice_->setText(package.getNowPrice());
  // The old price is crossed out only if the current one is really lower.
  strike_->setVisible(package.getNowPrice() < package.getPrice());
  cost_->setText(std::to_string(package.getBuyPrice()));
  // Differs from putSideBySide because the cost is placed by its left edge: for widths of 60 and
  // 40 the caption covers -50 to 10 and the cost starts at 10.
  costCaption_->setX(-cost_->width() / 2);
  cost_->setX((costCaption_->width() - cost_->width()) / 2);
  buy_->setEnabled(package.getStatus() == 0);
}

void WorthyPackageBoard::showDiscounts(const WorPurPkgInfo& package) {
  track_->removeAll();
  bar_->removeAll();
  const auto& discounts = package.discountDic;
  // Without discounts the divisor is still 1, which avoids a division by zero. Four discounts give
  // sections of 124, and the second starts at -248 + 124 = -124.
  const float step = kBarLength / static_cast<float>(std::max(1, discounts.count())), begin = -kBarLength / 2;
  const auto mark = [&](float x, int number) {
    // A number below 1 leaves its place under the bar blank.
    track_->add(make<TextView>(number < 1 ? "" : std::to_string(number), 18.0f), x, -29);
  };
  for (auto [place, discount] : discounts) {
    const float x = begin + step * static_cast<float>(place);
    const int state = discount.getDesDiscount() == package.getDiscount() ? 2 : 1;
    track_->add(make<ImageView>(formatted("worthy_pur_tag%d_%dt.png", discount.getDesDiscount(), state)), x + 26, 30);
    // The first section writes its lower number at the left end. Later ones need only a divider,
    // as the section before has already written the number there. Dividers are placed from the
    // bar's left edge and not from its middle, hence x - begin.
    if (place == 0)
      track_->add(make<TextView>(std::to_string(discount.getNeedCount()), 18.0f), x, -29);
    else
      bar_->add(make<Sprite>("worthy_pur_split.png"), x - begin, 7);
    mark(x + step, discount.getLimitCount());
  }
  bar_->setPercent(static_cast<float>(percentOf(package)));
}

// Each discount fills an equal part of the bar, however many purchases it spans. With four
// discounts, 7 purchases in the second one, which runs from 5 to 10, give 100 * (1 + 2/5) / 4 = 35
// percent.
double WorthyPackageBoard::percentOf(const WorPurPkgInfo& package) {
  const auto& discounts = package.discountDic;
  const int last = discounts.count() - 1, bought = package.getBuyCount(), discount = package.getDiscount();
  if (last < 0) return 0;

  // Finds the first and the last purchase with the current discount.
  int place = 0, begin = 0, end = 0, start = 0;
  // Without a current discount, progress is measured inside the first section.
  if (discount <= 0) {
    begin = discounts.at(0)->getNeedCount();
    end = discounts.at(0)->getLimitCount();
  } else {
    start = discounts.at(0)->getNeedCount();
    for (auto [key, level] : discounts) {
      if (level.getDesDiscount() != discount) continue;
      // The level's id serves as its position and as a key for the level before it, so ids must
      // count from 0 like the keys of the dictionary.
      place = level.getId();
      begin = place == 0 ? level.getNeedCount() : discounts.at(place - 1)->getLimitCount();
      end = level.getLimitCount();
      break;
    }
  }

  const bool limited = package.getRemainBuyCount() != kAnyNumber;
  // Without a limit on purchases the last discount has no end to measure against, so the bar is
  // full as soon as it is reached.
  if (!limited && place == last) return 100;
  if (start >= bought || (place == 0 && bought <= 0)) return 0;
  if (limited && bought >= discounts.at(last)->getLimitCount()) return 100;
  // A section without any span counts as either full or empty, which avoids a division by zero.
  const double share = end == begin ? bought >= end : static_cast<double>(bought - begin) / (end - begin);
  // The purchase count may lie outside the section of the current discount, so the result is held
  // between 0 and 100.
  return std::clamp(100 * (place + share) / (last + 1), 0.0, 100.0);
}
