/*
 * Collects points locally, one at a time, and derives the rating and the request text from them.
 */
#include "Model/Staff/Teens/PointSpread.h"

#include <algorithm>
#include <cmath>
#include <numeric>

#include "Util/Power/Power.h"
#include "engine/base/text.h"

PointSpread::Result PointSpread::addTo(size_t attribute) {
  if (left() < 1) return NoPoints;
  // With a maxAttr of 100 and a maxAttVo value of 40, the 61st added point is refused.
  if (added_[attribute] >= report_.getMaxAttr() - report_.maxAttVo.values[attribute]) return AtCap;
  ++added_[attribute];
  return Added;
}

int PointSpread::used() const { return std::accumulate(added_.begin(), added_.end(), 0); }

int PointSpread::rating() const {
  // Without added points the server's own rating stands, not the formula's.
  if (used() == 0) return report_.curAttVo.getBase();
  double sum = 0;
  for (size_t i = 0; i < added_.size(); ++i) sum += value(i);
  return static_cast<int>(std::floor(3.65 * std::pow(std::max(sum, 0.0), 0.515) + 5));
}

std::string PointSpread::code() const {
  std::string code;
  for (size_t i = 0; i < added_.size(); ++i)
    if (added_[i] > 0) code += formatted(code.empty() ? "%d-%d" : "#%d-%d", power::kShownKinds[i], added_[i]);
  return code;
}
