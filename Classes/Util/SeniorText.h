#pragma once
#include <string>
#include <string_view>
#include <utility>

// A card's progress in the senior remould: six groups of three numbers, "3-2-0#0-5-0#...". The first holds the level
// and the count within it, the others what was chosen at the side steps 7 to 11.
namespace seniorText {

inline constexpr std::string_view kNone = "0-0-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0";

// Level and count: 0 and 0 without a proper first group.
std::pair<int, int> begunLevel(std::string_view text);

}  // namespace seniorText
