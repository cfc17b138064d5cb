/*
 * Shows stamina as a progress bar whose picture changes with the value, in one of four looks.
 * updateBar() limits the value, redraws the bar if it changed, and then writes the label where the
 * look has one. resetBar() takes the same path for the picture but skips the label.
 */
#include "Scenes/Common/Cards/TiliBar.h"

#include "Base/Texts.h"

#include <algorithm>

namespace {

constexpr int kFull = 100;
// The order must match the enum Look, which is the index. A null text means that the look has no
// label, and the number in the bar's name is the colour band.
struct {
  const char *back, *bar, *text;
  float textY;
} constexpr kLooks[] = {{"tili_big_bar_bkg.png", "tili_big_bar_0%d.png", "100/100", 22},
                        {"tili_small_bar_bkg.png", "tili_small_bar_0%d.png", nullptr, 0},
                        {"tili_cute_bar_bkg.png", "tili_cute_bar_0%d.png", "", 0},
                        {"tili_new_bar_bkg.png", "tili_new_bar_0%d.png", "100/100", 18}};

}  // namespace

TiliBar::TiliBar(int look) : look_(std::clamp(look, 0, 3)) {
  const auto& parts = kLooks[look_];
  auto* back = add(make<Sprite>(parts.back));
  bar_ = add(make<ProgressBar>(make<Sprite>(formatted(parts.bar, 1))));
  bar_->setAnchor(0.5f, 0.5f);
  bar_->setPercent(kFull);
  if (parts.text) {
    label_ = add(make<Label>(parts.text, 16.0f), 0, parts.textY);
    label_->setAnchor(0.5f, 0.5f);
  }
  setSize(back->size());
}

void TiliBar::updateBar(int value) {
  value_ = std::clamp(value, 0, kFull);
  updateProgressImg();
  if (!label_) return;
  label_->setText(look_ == Cute ? texts::reinforce("tilinum", value_) : formatted("%d/%d", value_, kFull));
}

void TiliBar::resetBar() {
  value_ = 0;
  updateProgressImg();
}

void TiliBar::setLabelStr(const std::string& text) {
  if (label_) label_->setText(text);
}

void TiliBar::updateProgressImg() {
  // Both values start at 100, which matches the full bar of the constructor, so a first update to
  // 100 changes only the label.
  if (value_ == shown_) return;
  shown_ = value_;
  // Values from 81 use picture 1, 40 to 80 picture 2, and those below 40 picture 3.
  const int band = value_ > 80 ? 1 : value_ >= 40 ? 2 : 3;
  bar_->setSprite(make<Sprite>(formatted(kLooks[look_].bar, band)));
  bar_->setPercent(static_cast<float>(value_));
}
