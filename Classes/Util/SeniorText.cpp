/*
 * Cuts the text at the first "#" and reads that group alone: "3-2-0#0-5-0" gives 3 and 2.
 */
#include "Util/SeniorText.h"

#include "Util/Util.h"

namespace seniorText {

std::pair<int, int> begunLevel(std::string_view text) {
  if (text.empty() || text == kNone) return {};
  const auto group = Util::numbers(text.substr(0, text.find('#')), "#", "-", 3);
  return group.size() == 1 ? std::pair(group[0][0], group[0][1]) : std::pair(0, 0);
}

}  // namespace seniorText
