/*
 * Lays out a row of items that a step costs and writes "have/need" under each, with the held
 * numbers taken from held_. setCosts() rebuilds the icons and labels, while askCounts() and
 * setCount() only change held_ and rewrite the labels. The answer to askCounts() also runs the
 * callback of onCounts(); setCount() does not, so its caller must update whatever depends on the
 * numbers.
 */
#include "Scenes/Common/Goods/CostStrip.h"

#include <algorithm>

#include "Control/TapItem.h"
#include "Data/Names/Goods.h"
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Util/Helpers/Util.h"

std::vector<Cost> costsOf(std::string_view text) {
  std::vector<Cost> costs;
  for (const std::vector<int>& entry : Util::numbers(text, "#", "-", 2)) costs.push_back({entry[0], entry[1]});
  return costs;
}

void showCount(Node& label, int have, int need, const CostLook& look) {
  if (auto* text = dynamic_cast<TextTarget*>(&label))
    text->setText(formatted(look.countText, have, look.needText ? look.needText(need) : std::to_string(need)));
  label.setColor(have < need ? look.tooFew : look.enough);
}

void CostStrip::setCosts(std::vector<Cost> costs) {
  costs_ = std::move(costs);
  removeAll();
  labels_.clear();
  const auto addLabel = [&](const std::string& text, Vec place) {
    Label* label = add(make<Label>(text, look_.fontSize), place);
    label->setAnchor(0.5f, 0.5f);
    return label;
  };
  // Centres the row: three costs with a step of 158 start at -158, then 0 and 158. The cast comes
  // before the subtraction because an empty list would otherwise wrap around below zero.
  Vec place{-look_.step * (static_cast<float>(costs_.size()) - 1) / 2, 0};
  for (const Cost& cost : costs_) {
    const GoodsVo goods(goods::kItem, cost.item);
    TapItem* icon = add(goodsIcon(goods, {.tells = true, .over = look_.over}), place);
    if (icon && look_.iconWidth > 0 && icon->width() > 0) icon->setScale(look_.iconWidth / icon->width());
    if (look_.fontSize > 0) {
      if (look_.name != Vec{}) addLabel(goodsName(goods), place + look_.name);
      labels_.push_back(addLabel("", place + look_.count));
      labels_.back()->setName(formatted("cost %d", cost.item));
    }
    place.x += look_.step;
  }
  showCounts();
}

void CostStrip::askCounts() {
  std::vector<int> items;
  for (const Cost& cost : costs_) items.push_back(cost.item);
  askCounts(items);
}

void CostStrip::askCounts(std::span<const int> items) {
  held_.ask({items.begin(), items.end()}, {this, &CostStrip::onAnswer});
}

void CostStrip::onAnswer() {
  showCounts();
  counted_();
}

void CostStrip::setCount(int item, int count) {
  held_.set(item, count);
  showCounts();
}

const Cost* CostStrip::lacking() const {
  const auto found = std::ranges::find_if(costs_, [this](const Cost& cost) { return count(cost.item) < cost.need; });
  // Points into costs_, so the result is valid only until the next setCosts().
  return found == costs_.end() ? nullptr : &*found;
}

void CostStrip::showCounts() {
  // labels_ is either empty (font size 0) or has one label for each cost, in the same order, so
  // one index serves both.
  for (size_t i = 0; i < labels_.size(); ++i) {
    showCount(*labels_[i], count(costs_[i].item), costs_[i].need, look_);
    labels_[i]->setVisible(!look_.waits || held_.knows(costs_[i].item));
  }
}
