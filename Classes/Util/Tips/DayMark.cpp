/*
 * Stores a mark as server time and flag joined by a dash, and accepts it only while that time lies
 * on the current server day, so marks expire without being deleted.
 */
#include "Util/Tips/DayMark.h"

#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "Util/Tips/TipFlags.h"
#include "engine/base/clock.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"

void dayMark::set(std::string_view key, int flag) {
  settings::setText(key, formatted("%lld-%d", serverNow(), flag));
  settings::flush();
  dotsChanged();
}

bool dayMark::isSet(std::string_view key) {
  const auto parts = Util::split(settings::getText(key), "-");
  // Text without both parts counts as no mark.
  if (parts.size() < 2 || toLong(parts[0]) <= 0 || toInt(parts[1]) == 0) return false;
  return wallClock::day(toLong(parts[0])) == wallClock::day(serverNow());
}
