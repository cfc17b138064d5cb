#include "Scenes/Common/Competition/MatchClock.h"

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

MatchClock::MatchClock() : PictureTextView("", "ls_main_time.png", 16, 24, '0') {
  setName("clock");
  setScale(0.5f);
}

TimeVo MatchClock::now() {
  TimeVo time;
  Util::getTime(SchedulerUtil::getInstance()->serverTime, time);
  return time;
}

void MatchClock::onEnter() {
  PictureTextView::onEnter();
  showTime();
  every(1, &MatchClock::tick);
  observe("syncTime", &MatchClock::showTime);
}

void MatchClock::showTime() {
  const TimeVo time = now();
  setText(format("%02d:%02d:%02d", time.getHour(), time.getMinute(), time.getSecond()));
}

void MatchClock::tick() {
  showTime();
  const TimeVo time = now();
  if (time.getHour() == hour_ && time.getMinute() % 15 == 0 && time.getSecond() == 0) refresh_();
}
