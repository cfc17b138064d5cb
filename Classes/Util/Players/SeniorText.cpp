/*
 * Splits the progress text at "#" into groups and at "-" into numbers; text of another shape gives
 * an empty or zero result instead of an error.
 */
#include "Util/Players/SeniorText.h"

#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

namespace seniorText {

std::vector<std::string> groups(std::string_view text) {
  if (text.empty() || text == kNone) return {};
  auto all = Util::split(text, "#");
  if (all.size() != 6) all.clear();
  return all;
}

std::pair<int, int> levelAndCount(std::string_view text) {
  if (text.empty() || text == kNone) return {};
  const auto group = Util::split(text.substr(0, text.find('#')), "-");
  return group.size() == 3 ? std::pair(toInt(group[0]), toInt(group[1])) : std::pair(0, 0);
}

// Group 1 of "3-2-0#0-5-0" gives 5. Unlike groups(), this also reads kNone, where the result is 0
// and not nullopt.
std::optional<int> chosen(std::string_view text, int group) {
  const auto all = Util::split(text, "#");
  if (group < 0 || static_cast<size_t>(group) >= all.size()) return std::nullopt;
  const auto numbers = Util::split(all[static_cast<size_t>(group)], "-");
  return numbers.size() == 3 ? std::optional(toInt(numbers[1])) : std::nullopt;
}

}  // namespace seniorText
