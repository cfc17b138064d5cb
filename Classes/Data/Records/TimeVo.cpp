/*
 * Takes the time of day from a text and leaves the date fields alone.
 */
#include "Data/Records/TimeVo.h"

#include "engine/base/text.h"

void TimeVo::readClock(std::string_view text) {
  const auto parts = splitText(text, ":");
  if (parts.size() != 3) return;
  setHour(toInt(parts[0]));
  setMinute(toInt(parts[1]));
  setSecond(toInt(parts[2]));
}
