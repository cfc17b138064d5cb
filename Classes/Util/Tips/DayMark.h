#pragma once
#include <string_view>

// "The player has looked at it today", kept between runs.
namespace dayMark {
void set(std::string_view key, int flag);  // flag 0: forget it
bool isSet(std::string_view key);
}  // namespace dayMark
