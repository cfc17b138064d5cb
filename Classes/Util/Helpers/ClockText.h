#pragma once
#include "engine/base/text.h"

// "01:02:03"; the hours go on past 24.
inline std::string clockText(long long seconds) {
  return formatted("%02d:%02d:%02d", seconds / 3600, seconds / 60 % 60, seconds % 60);
}
