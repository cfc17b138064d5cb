/*
 * Layers a background, an optional bonus bar and a value bar, and fills the bars as shares of a
 * maximum that comes with each update. The label starts a little right of the middle.
 */
#include "Scenes/Common/Labels/PowerBar.h"

#include "engine/base/text.h"

PowerBar::PowerBar(std::string_view valueBar, std::string_view bonusBar, std::string_view background) {
  setSize(add(make<Sprite>(background))->size());
  if (!bonusBar.empty()) bonusBar_ = addBar(bonusBar, 80);
  valueBar_ = addBar(valueBar, 50);
  label_ = add(make<Label>("0/0", 16.0f), width() / 2 + 10, 0);
  label_->setAnchor(0, 0.5f);
}

ProgressBar* PowerBar::addBar(std::string_view picture, float percent) {
  auto* bar = add(make<ProgressBar>(make<Sprite>(picture)));
  bar->setAnchor(0.5f, 0.5f);
  bar->setPercent(percent);
  return bar;
}

void PowerBar::updateItem(int base, int bonus, int most) {
  if (most < 1) return;
  const auto percent = [most](long long value) { return static_cast<float>(value) * 100 / static_cast<float>(most); };
  valueBar_->setPercent(percent(base));
  if (!bonusBar_) return label_->setText(base);
  // The bonus bar shows the sum: 30 and 20 of 100 give bars of 30 % and 50 %. The addition is done
  // in long long, so that it can't overflow.
  bonusBar_->setPercent(percent(static_cast<long long>(base) + bonus));
  label_->setText(formatted("%d(+%d)", base, bonus));
}
