/*
 * Animates numbers and texts. CountEffect writes interpolated whole numbers into its target.
 * DownCountLabel puts a fixed head beside the inherited timer text and arranges both again when
 * either text changes. The fading and flying labels run actions and stop them on leaving the
 * stage.
 */
#include "Scenes/Common/Labels/AnimatedLabels.h"

#include "engine/base/whole.h"

void CountEffect::start(Node& target) {
  Action::start(target);
  show(from_);
}
void CountEffect::update(float part) {
  // From 10 to 20, a part of 0.5 shows 15.
  show(toWhole(static_cast<float>(from_) + static_cast<float>(to_ - from_) * part));
}
void CountEffect::show(int number) {
  if (auto* text = dynamic_cast<TextTarget*>(&target())) text->setText(std::to_string(number));
}

DownCountLabel::DownCountLabel(const std::string& head, float fontSize, Color headColor, Color timeColor, From from)
    : head_(add(make<Label>(head, fontSize, headColor), Vec{}, -1)), from_(from) {
  const Vec anchor{from == From::Left ? 0 : from == From::Right ? 1 : 0.5f, 0.5f};
  head_->setAnchor(anchor);
  setLabAnchorPoint(anchor);
  setTimeFontSize(fontSize);
  // The qualified call keeps the head in headColor, since the override would paint both parts.
  CommonTimer::setColor(timeColor);
  setCustomFormat(texts::activity("timerFormat1"), Days);
  setEndText(texts::activity("timerFormat1", 0, 0, 0, 0));
  layOut();
}

// From::Middle centres the whole row on x = 0: a head of 60 and a time of 40 get their centres at
// -20 and 30, and so span -50 to 50.
void DownCountLabel::layOut() {
  const float head = head_->width(), time = textWidth();
  head_->setX(from_ == From::Left ? 0 : from_ == From::Right ? -time : -time / 2);
  setTextX(from_ == From::Left ? head : from_ == From::Right ? 0 : head / 2);
  setSize(head + time, head_->height());
}

void DownCountLabel::setHeadLabel(const std::string& text) {
  head_->setText(text);
  layOut();
}

void DownCountLabel::setColor(Color color) {
  head_->setColor(color);
  CommonTimer::setColor(color);
}

void DownCountLabel::show(const std::string& text) {
  CommonTimer::show(text);
  layOut();
}

void FadeLabel::onEnter() {
  Label::onEnter();
  setOpacity(0);
  run(act::forEver(act::sequence({act::fadeIn(1), act::fadeOut(1)})));
}
void FadeLabel::onExit() {
  Label::onExit();
  stopActions();
}

void FadeMoveLabel::play() {
  // The text is invisible after 2 seconds, but the node stays until the rise ends after 5.
  run(act::together({act::fadeOut(2), act::sequence({act::moveBy(5, {0, 50}), act::removeSelf()})}));
}
void FadeMoveLabel::onExit() {
  Label::onExit();
  stopActions();
}

void FlyLabel::onEnter() {
  Label::onEnter();
  run(act::sequence({act::fadeIn(0), act::moveBy(2, {0, 300}), act::delay(1), act::fadeOut(1), act::removeSelf()}));
}
void FlyLabel::onExit() {
  Label::onExit();
  stopActions();
}
