#include "Scenes/Common/Labels/BashenTimer.h"

#include "Base/Texts.h"
#include "engine/base/text.h"

bool BashenTimer::init() {
  label_ = add(make<Label>("", 20.0f, Color{234, 255, 0}));
  return true;
}

void BashenTimer::onEnter() {
  Node::onEnter();
  every(1, &BashenTimer::onUpdate);
}

void BashenTimer::start(int seconds, int mode) {
  remainSeconds_ = std::max(0, seconds);
  timeMode_ = mode;
  updateTime();
}

void BashenTimer::onUpdate() { start(remainSeconds_ - 1, timeMode_); }

void BashenTimer::updateTime() {
  constexpr int kMinute = 60, kHour = 60 * kMinute, kDay = 24 * kHour;
  const char* key = timeMode_ == Challenge ? "tiaozhantime"
                    : timeMode_ == Closing ? "guanbitime"
                    : timeMode_ == Plain   ? "commontime"
                                           : "huodongtime";
  const std::string pattern = texts::activity(key);
  const int left = remainSeconds_;
  if (!pattern.empty())
    label_->setText(format(pattern, left / kDay, left % kDay / kHour, left % kHour / kMinute, left % kMinute));
}
