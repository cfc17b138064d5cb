#pragma once
#include "Base/TextKey.h"

// "01:02:03"; the hours go on past 24.
inline std::string clockText(long long seconds) {
  return formatted("%02d:%02d:%02d", seconds / 3600, seconds / 60 % 60, seconds % 60);
}

// Returns a text with the hours and minutes of a waiting time, which is rounded up to whole minutes.
inline std::string waitText(const TextKey& format, long long seconds) {
  const long long minutes = (seconds + 59) / 60;
  return format.text(minutes / 60, minutes % 60);
}
