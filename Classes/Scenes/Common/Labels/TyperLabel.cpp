/*
 * Types the text out with a repeating timer: startType() schedules type(), which shows one
 * character more at each call until endType() stops it.
 */
#include "Scenes/Common/Labels/TyperLabel.h"

#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

TyperLabel::TyperLabel(const std::string& text, Size box, float fontSize, float speed) : speed_(speed) {
  setAnchor(0, 1);
  label_ = add(make<Label>("", fontSize, box, Align::Left, VAlign::Top));
  label_->setAnchor(0, 1);
  setText(text);
}

void TyperLabel::setText(const std::string& text) {
  text_.clear();
  for (const std::string& line : Util::split(text, "@")) text_ += line + "\n";
  signs_ = codePoints(text_);
}

void TyperLabel::startType() {
  typing_ = true;
  count_ = 0;
  unschedule(&TyperLabel::type);
  schedule(&TyperLabel::type, speed_);
}

void TyperLabel::endType() {
  typing_ = false;
  unschedule(&TyperLabel::type);
  label_->setText(text_);
}

void TyperLabel::type() {
  // Steps run from 0 to total() inclusive: "ab" has three signs with its added line break, so four
  // calls show text and the fifth ends.
  if (count_ > total()) {
    endType();
    const Call<TyperLabel*> end = end_;
    return end(this);
  }
  std::string shown;
  for (const char32_t sign : signs_.substr(0, static_cast<size_t>(count_))) shown += utf8(sign);
  label_->setText(shown);
  ++count_;
}
