#include "Scenes/Common/Labels/AnimatedLabels.h"

#include "Base/Texts.h"
#include "engine/base/whole.h"

void CountEffect::start(Node& target) {
  Action::start(target);
  show(from_);
}
void CountEffect::update(float part) {
  show(toWhole(static_cast<float>(from_) + static_cast<float>(to_ - from_) * part));
}
void CountEffect::show(int number) {
  if (auto* text = dynamic_cast<TextTarget*>(&target())) text->setText(std::to_string(number));
}

DownCountLabel::DownCountLabel(const std::string& head, float fontSize, Color headColor, Color timeColor, From from)
    : head_(add(make<Label>(head, fontSize, headColor))),
      time_(add(make<Label>("", fontSize, timeColor))),
      from_(from) {
  for (Label* label : {head_, time_}) label->setAnchor(from == From::Left ? 0 : from == From::Right ? 1 : 0.5f, 0.5f);
  layOut();
}

void DownCountLabel::layOut() {
  const float head = head_->width(), time = time_->width();
  head_->setX(from_ == From::Left ? 0 : from_ == From::Right ? -time : -time / 2);
  time_->setX(from_ == From::Left ? head : from_ == From::Right ? 0 : head / 2);
  setSize(head + time, head_->height());
}

void DownCountLabel::setHeadLabel(const std::string& text) {
  head_->setText(text);
  layOut();
}

void DownCountLabel::setColor(Color color) {
  head_->setColor(color);
  time_->setColor(color);
}

void DownCountLabel::onEnter() {
  Node::onEnter();
  every(1, &DownCountLabel::tick);
  ticks_ = true;
}

void DownCountLabel::tick() {
  if (leftTime <= 0) return stop();
  const auto runOut = --leftTime == 0 ? runOut_ : nullptr;
  updateTime();
  runOut(this);
}

void DownCountLabel::stop() {
  unschedule(&DownCountLabel::tick);
  ticks_ = false;
}

void DownCountLabel::updateTime() {
  const long long left = std::max(leftTime, 0LL);
  time_->setText(texts::activity("timerFormat1", left / 86400, left / 3600 % 24, left / 60 % 60, left % 60));
  layOut();
  if (left > 0) {
    if (isOnStage() && !std::exchange(ticks_, true)) every(1, &DownCountLabel::tick);  // it had run out
    return;
  }
  stop();
  const auto end = end_;
  end(this);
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
