#pragma once
#include <string_view>

// Stores whether the player has already looked at something today.
namespace dayMark {
void set(std::string_view key, int flag);  // flag 0: removes the mark
bool isSet(std::string_view key);
}  // namespace dayMark
