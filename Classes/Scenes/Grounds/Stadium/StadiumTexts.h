#pragma once
#include "Base/Texts.h"

// "key" is a format for days, hours, minutes and seconds. Below one second the text is empty.
inline std::string buildingTimeText(const char* key, long long seconds) {
  if (seconds < 1) return "";
  return texts::stadium(key, seconds / 86400, seconds / 3600 % 24, seconds / 60 % 60, seconds % 60);
}
