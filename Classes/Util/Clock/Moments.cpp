#include "Util/Clock/Moments.h"

#include <tuple>

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "engine/base/clock.h"

namespace Util {
namespace {

void readDate(std::string_view text, TimeVo& time) {
  const auto halves = split(text, " ");
  if (halves.size() != 2) return;
  if (const auto date = split(halves[0], "-"); date.size() == 3) {
    time.setYear(toInt(date[0]));
    time.setMonth(toInt(date[1]));
    time.setDay(toInt(date[2]));
  }
  getTimeWithString(halves[1], time);
}

}  // namespace

bool checkTimeStatus(std::string_view text) {
  if (text.empty()) return true;
  const auto stamp = [](const TimeVo& time) {
    return std::tuple(time.getYear(), time.getMonth(), time.getDay(), time.getHour(), time.getMinute(),
                      time.getSecond());
  };
  TimeVo target, current;
  readDate(text, target);
  getTime(SchedulerUtil::getInstance()->serverTime, current);
  return stamp(current) >= stamp(target);
}

int getDayCount(std::string_view text) {
  const auto dayOfYear = [](const TimeVo& time) {
    return 0LL + isMon(time.getYear(), time.getMonth()) + time.getDay();
  };
  TimeVo target, current;
  readDate(text, target);
  getTime(SchedulerUtil::getInstance()->serverTime, current);
  long long days = dayOfYear(target) - dayOfYear(current);
  const int last = std::min(target.getYear(), 9999);
  for (int year = current.getYear(); year < last; ++year) days += isMon(year, 13);
  return days == 0 ? 1 : static_cast<int>(days);
}

long long timesReached(int secondOfDay, long long since) {
  return wallClock::day(serverNow() - secondOfDay) - wallClock::day(since - secondOfDay);
}

}  // namespace Util
