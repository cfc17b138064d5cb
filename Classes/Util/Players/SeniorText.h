#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

// A card's progress in the senior remould: six groups of three numbers, "3-2-0#0-5-0#...". The first group holds the
// level and the count within it, the others the choices at the side steps 7 to 11.
namespace seniorText {

inline constexpr std::string_view kNone = "0-0-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0";

std::vector<std::string> groups(std::string_view text);       // empty unless there are six groups, and some progress
std::pair<int, int> levelAndCount(std::string_view text);     // from the first group, even if there are not six
std::optional<int> chosen(std::string_view text, int group);  // the middle number of a group

}  // namespace seniorText
