#include "Scenes/Common/Competition/MatchClock.h"

#include <algorithm>

#include "Util/Clock/Moments.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

namespace {

int secondOfDay(int hour, int minute, int second) { return (hour * 60 + minute) * 60 + second; }

}  // namespace

MatchClock::MatchClock() : PictureTextView("", "ls_main_time.png", 16, 24, '0') {
  setName("clock");
  setScale(0.5f);
}

TimeVo MatchClock::now() {
  TimeVo time;
  Util::getTime(SchedulerUtil::getInstance()->serverTime, time);
  return time;
}

MatchClock::Moments MatchClock::series(int minutes, Moment first, Moment last) {
  Moments moments;
  const int end = secondOfDay(last.hour, last.minute, last.second);
  for (int at = secondOfDay(first.hour, first.minute, first.second); at <= end; at += std::max(minutes, 1) * 60)
    moments.push_back({at / 3600, at / 60 % 60, at % 60});
  return moments;
}

void MatchClock::refreshesAt(const Moments& moments, const Call<>& refresh) {
  moments_.clear();
  for (const auto& [hour, minute, second] : moments) moments_.push_back(secondOfDay(hour, minute, second));
  refresh_ = refresh;
}

void MatchClock::onEnter() {
  PictureTextView::onEnter();
  if (seen_ == 0) seen_ = serverNow();
  showTime();
  every(1, &MatchClock::tick);
  observe("syncTime", &MatchClock::showTime);
}

void MatchClock::showTime() {
  const TimeVo time = now();
  setText(formatted("%02d:%02d:%02d", time.getHour(), time.getMinute(), time.getSecond()));
}

void MatchClock::tick() {
  showTime();
  const long long since = std::exchange(seen_, std::max(seen_, serverNow()));
  if (std::ranges::any_of(moments_, [&](int at) { return Util::timesReached(at, since) > 0; })) refresh_();
}
