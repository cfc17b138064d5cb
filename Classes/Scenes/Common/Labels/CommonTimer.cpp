/*
 * Counts down to an end on the server's clock. runUntil() sets the end, and a tick each second
 * computes the time left from serverTime instead of subtracting one, so missed ticks do not add
 * up. updateTime() then shows the time or reports the end. The calls of thenAsk() follow on a
 * schedule of their own.
 */
#include "Scenes/Common/Labels/CommonTimer.h"

#include "Base/Unfinished.h"
#include "Util/Clock/SchedulerUtil.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kFirstWait = 2, kLastWait = 8;  // seconds before the first and the last call of thenAsk()

}  // namespace

CommonTimer::CommonTimer() : label_(add(make<Label>("", 20.0f, Color{234, 255, 0}))) { label_->setAnchor(0.5f, 0.5f); }

// If the time has run out off stage, onUpdate() reports it a second later, when the scene has finished changing.
void CommonTimer::onEnter() {
  Node::onEnter();
  const long long left = endTime_ - SchedulerUtil::getInstance()->serverTime;
  // secondsLeft_ stays positive if the time has run out meanwhile, so that onUpdate() still sees
  // the step to zero.
  if (secondsLeft_ < 1 || left < 1) return;
  secondsLeft_ = left;
  show(shown());
}

void CommonTimer::setLeftTime(long long seconds) {
  runUntil(SchedulerUtil::getInstance()->serverTime + std::max(seconds, 0LL));
}

void CommonTimer::setFinishTime(long long time) { runUntil(std::max(time, SchedulerUtil::getInstance()->serverTime)); }

void CommonTimer::runUntil(long long end) {
  endTime_ = end;
  secondsLeft_ = end - SchedulerUtil::getInstance()->serverTime;
  if (secondsLeft_ > 0) {
    // A new running time makes the waiting question needless; an end that has already come leaves
    // it scheduled.
    unschedule(&CommonTimer::ask);
    schedule(&CommonTimer::onUpdate, 1);
  }
  updateTime();
}

void CommonTimer::reset() {
  secondsLeft_ = endTime_ = 0;
  show("");
  unschedule(&CommonTimer::onUpdate);
  unschedule(&CommonTimer::ask);
}

void CommonTimer::setDes(const std::string& text) {
  reset();
  show(text);
}

void CommonTimer::setCustomFormat(const std::string& text, int mode) {
  format_ = text;
  mode_ = mode;
}

void CommonTimer::onUpdate() {
  const long long before = secondsLeft_;
  secondsLeft_ = std::max(0LL, endTime_ - SchedulerUtil::getInstance()->serverTime);
  const bool runsOut = before > 0 && secondsLeft_ == 0;
  const auto runOut = runsOut ? runOut_ : nullptr;
  // Has to come before updateTime(): if the onEnd() callback sets a new time, runUntil() can then
  // cancel this question.
  if (runsOut && next_) askIn(kFirstWait);
  updateTime();
  runOut(this);
}

void CommonTimer::askIn(int seconds) { scheduleOnce(&CommonTimer::ask, static_cast<float>(wait_ = seconds)); }

// Without interruptions, the waits of 2, 4 and 8 seconds lead to calls 2, 6 and 14 seconds after
// zero. An unfinished parent repeats the same wait, so no call is lost. The next question is
// scheduled before the callback, which can thus cancel it by setting a new time.
void CommonTimer::ask() {
  for (const Node* holder = parent(); holder; holder = holder->parent())
    if (const auto* unfinished = as<Unfinished>(holder); unfinished && unfinished->isUnfinished()) return askIn(wait_);
  if (wait_ < kLastWait) askIn(2 * wait_);
  const auto next = next_;
  next(this);
}

void CommonTimer::updateTime() {
  if (secondsLeft_ >= 1) return show(shown());
  show(endText_);
  // Stopping after the callback would also stop a countdown that the callback has just started.
  unschedule(&CommonTimer::onUpdate);
  // The copy stays intact if the callback replaces end_ through onEnd().
  const auto end = end_;
  end(this);
}

// For 93784 seconds, Days gets 1, 2, 3 and 4, while Clock shows 26:03:04 and MinutesSeconds gets
// 1563 and 4: the largest unit is not cut off.
std::string CommonTimer::shown() const {
  const long long hours = secondsLeft_ / 3600, minutes = secondsLeft_ / 60 % 60, seconds = secondsLeft_ % 60;
  switch (mode_) {
    case Clock:
      return formatted("%02d:%02d:%02d", hours, minutes, seconds);
    case HoursMinutesSeconds:
      return formatted(format_, hours, minutes, seconds);
    case Seconds:
      return formatted("%llds", secondsLeft_);
    case MinutesSeconds:
      return formatted(format_, secondsLeft_ / 60, seconds);
    case Days:
      return formatted(format_, hours / 24, hours % 24, minutes, seconds);
    case HoursMinutes:
      return formatted(format_, hours, minutes);
    default:
      return label_->text();
  }
}

CommonTimer* addLeftTimer(Node& on, Vec place, const TimerLook& look) {
  auto* widget = as<Widget>(&on);
  auto* timer = widget ? widget->addNode(make<CommonTimer>(), place.x, place.y) : on.add(make<CommonTimer>(), place);
  timer->setName("countdown");
  timer->setColor(look.color);
  timer->setTimeFontSize(look.size);
  timer->setLabAnchorPoint({0, 0.5f});
  if (look.inDays) timer->setCustomFormat(texts::activity("timerFormat1"), CommonTimer::Days);
  return timer;
}

void showCountdown(Node& caption, CommonTimer& timer, long long seconds, const CountdownLine& line) {
  timer.setCustomFormat(line.format.text(), CommonTimer::Days);
  timer.setEndText(line.end.text());
  // Comes after both texts, as it shows one of them at once, and before centring, which measures
  // the shown text.
  timer.setLeftTime(seconds);
  centreCountdown(caption, timer, line);
}

void centreCountdown(Node& caption, CommonTimer& timer, const CountdownLine& line) {
  // With the middle at 320, a caption of 100 and a time of 80, the caption starts at 230 and the
  // timer at 332.
  caption.setX(line.middle - (caption.width() + timer.textWidth()) / 2);
  timer.setX(caption.position().x + caption.width() + line.gap);
}
