/*
 * Shows the time left until a server time, and an empty text afterwards. Entering the stage and
 * setFinishTime() both start a tick each second; updateTime() stops it at the end and calls end_.
 */
#include "Scenes/Common/Labels/GoodsTimer.h"

#include "Base/Texts.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/base/text.h"

GoodsTimer::GoodsTimer(Mode mode) : mode_(mode), label_(add(make<Label>("", 14.0f, Color{234, 255, 0}))) {
  label_->setAnchor(1, 0.5f);
}

void GoodsTimer::onEnter() {
  Node::onEnter();
  schedule(&GoodsTimer::updateTime, 1);
}

void GoodsTimer::setFinishTime(long long time) {
  finishTime_ = time;
  schedule(&GoodsTimer::updateTime, 1);
  updateTime();
}

void GoodsTimer::updateTime() {
  const long long now = SchedulerUtil::getInstance()->serverTime;
  if (finishTime_ > now) return label_->setText(shown(finishTime_ - now));
  label_->setText("");
  // Stopped before the callback, which may set a new finish time and so start the tick again.
  unschedule(&GoodsTimer::updateTime);
  const auto end = end_;
  end(this);
}

std::string GoodsTimer::shown(long long left) const {
  // mode_ is the index, so the order must match Mode.
  constexpr const char* kFormats[] = {"zhekoutime", "xiaoshitime", "emailtime", "advertisetime"};
  const std::string text = texts::activity(kFormats[mode_]);
  const long long days = left / 86400, hours = left / 3600 % 24, minutes = left / 60 % 60, seconds = left % 60;
  // A day that has begun counts in full: 90000 seconds give 2.
  if (mode_ == MailDays) return formatted(text, days + 1);
  if (mode_ == Advertising) return formatted(text, hours, minutes, seconds);
  return formatted(text, days, hours, minutes, seconds);
}
