/*
 * Lays out three labels as one line and measures them again with each new text.
 */
#include "Scenes/Staff/Office/ThreePartLabel.h"

ThreePartLabel::ThreePartLabel(float fontSize, Color valueColor, Align align) : align_(align) {
  for (Label*& part : parts_) {
    part = add(make<Label>("", fontSize));
    part->setAnchor(0, 0.5f);
  }
  parts_[1]->setColor(valueColor);
}

void ThreePartLabel::setTexts(const std::string& before, const std::string& value, const std::string& after) {
  parts_[0]->setText(before);
  parts_[1]->setText(value);
  parts_[2]->setText(after);
  const float whole = parts_[0]->width() + parts_[1]->width() + parts_[2]->width();
  // Centred widths of 60, 30 and 10 start at -50, 10 and 40. Aligned right, the first starts at
  // -100 and the last ends at 0.
  float x = align_ == Align::Left ? 0 : align_ == Align::Center ? -whole / 2 : -whole;
  for (Label* part : parts_) {
    part->setX(x);
    x += part->width();
  }
}
