/*
 * Shows the time on entering, then every second and at each "syncTime", reading serverNow() afresh
 * each time instead of counting up.
 */
#include "Scenes/Common/Competition/MatchClock.h"

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

MatchClock::MatchClock() : PictureTextView("", "ls_main_time.png", 16, 24, '0') {
  setName("clock");
  setScale(0.5f);
}

void MatchClock::onEnter() {
  PictureTextView::onEnter();
  showTime();
  scheduleUntilExit(1, &MatchClock::showTime);
  observe("syncTime", &MatchClock::showTime);
}

void MatchClock::showTime() {
  TimeVo time;
  Util::getTime(serverNow(), time);
  // Pads to two digits, so 9:05:07 becomes "09:05:07".
  setText(formatted("%02d:%02d:%02d", time.getHour(), time.getMinute(), time.getSecond()));
}
