/*
 * Draws the held amounts, which can count towards a new value, and the icons with the refunds
 * expected.
 */
#include "Scenes/Cards/Decompose/RefundViews.h"

#include "Data/Names/Currency.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "engine/base/text.h"

HeldLabel::HeldLabel(Currency currency, const char* name, long long count)
    : LabelCoin(std::to_string(count), 20, currency), count_(count) {
  setName(name);
}

void HeldLabel::show(long long count) {
  // Ends a running count, which would otherwise go on overwriting the new text.
  stopActions();
  count_ = count;
  settle();
}

void HeldLabel::countTo(long long count) {
  constexpr long long kMostCounted = 1'000'000'000;
  // Saved first, because show() replaces count_. For a change from 100 to 250 the effect gets 100
  // and 250, and settle() then writes the exact 250.
  const long long before = count_;
  show(count);
  // These limits also keep both values within int for the casts below.
  if (std::max(before, count) > kMostCounted || std::min(before, count) < 0) return;
  run(act::sequence({make<CountEffect>(0.5f, static_cast<int>(before), static_cast<int>(count)),
                     act::call(this, &HeldLabel::settle)}));
}

void RefundIcons::addItem(int item, Vec place, float scale, float fontSize) {
  add(make<Sprite>("propertybkg000.png"), place)->setScale(scale);
  auto* icon = add(make<Sprite>(formatted("%d.png", item)), place);
  icon->setScale(scale);
  Label* label = labels_[item] = icon->add(make<Label>("x0", fontSize), icon->width() - 5, icon->height() - 2);
  label->setAnchor(1, 1);
  label->setOutline(colors::black, 2);
  label->setName(formatted("refund %d", item));
}

void RefundIcons::show(const refund::Items& items) {
  // Items missing from the result are reset to x0.
  for (const auto& [item, label] : labels_)
    label->setText(formatted("x%lld", items.contains(item) ? items.at(item) : 0));
}
