#pragma once
#include "Base/TextTable.h"

inline constexpr TextTable stadiumText{"stadium.xml"};

// "key" is a format for days, hours, minutes and seconds. No time gives no text.
inline std::string buildingTimeText(const char* key, long long seconds) {
  if (seconds < 1) return "";
  return stadiumText(key, seconds / 86400, seconds / 3600 % 24, seconds / 60 % 60, seconds % 60);
}
