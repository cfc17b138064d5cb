#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string stadiumText(const char* key, const A&... arguments) {
  return TextKey{"stadium.xml", key}.text(arguments...);
}

// "key" is a format for days, hours, minutes and seconds. No time gives no text.
inline std::string buildingTimeText(const char* key, long long seconds) {
  if (seconds < 1) return "";
  return stadiumText(key, seconds / 86400, seconds / 3600 % 24, seconds / 60 % 60, seconds % 60);
}
