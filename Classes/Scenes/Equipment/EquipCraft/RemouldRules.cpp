/*
 * Works out what a remould costs and which rolled line is the best to take. The cost is put
 * together from two tables, one read by the number of locks and one by the option, and both keep
 * their amounts as text.
 */
#include "Scenes/Equipment/EquipCraft/RemouldRules.h"

#include <algorithm>
#include <optional>

#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

namespace {

// Returns the amount in a pair of item and amount, such as 2 in "758-2".
std::optional<int> countIn(std::string_view pair) {
  const std::vector<std::string> parts = Util::split(pair, "-");
  return parts.size() == 2 ? std::optional(toInt(parts[1])) : std::nullopt;
}

}  // namespace

EquipRemouldCost EquipRemouldPrices::costOf(int locks, int option) const {
  EquipRemouldCost cost;
  if (const EquipRemouldCostVo* row = byLocks.at(locks)) {
    cost.coins = row->getCoin();
    cost.lockItems = countIn(row->getPropPedue()).value_or(0);
  }
  const EquipRemouldCostVo* row = option >= 1 && option <= kRemouldOptions ? byOption.at(option) : nullptr;
  const std::vector<std::string> pairs = row ? Util::split(row->getPropPedue(), "#") : std::vector<std::string>();
  if (pairs.empty() || pairs.size() > 2) return cost;
  // For option 3, a row with "758-2#756-5" gives the materials {2, 0, 5, 0}. The second pair is
  // stored by the option's position, whatever item it names.
  cost.materials[0] = countIn(pairs[0]).value_or(0);
  if (const std::optional<int> extra = pairs.size() == 2 ? countIn(pairs[1]) : std::nullopt)
    cost.materials[static_cast<size_t>(option - 1)] = *extra;
  return cost;
}

std::vector<int> lockedSlots(const Dictionary<EquipRemouldVo>& slots) {
  std::vector<int> locked;
  for (auto [slot, line] : slots)
    if (line.getLockStatus() == 1) locked.push_back(static_cast<int>(slot));
  return locked;
}

const EquipRemouldVo* bestRoll(const Dictionary<EquipRemouldVo>& rolled, const std::vector<int>& locked) {
  const EquipRemouldVo* best = nullptr;
  // Comparing with 0 at first skips lines without a positive value. The result points into the
  // dictionary, so it must not outlive it.
  for (auto [slot, line] : rolled)
    if (!std::ranges::count(locked, line.getType()) && line.getAddValue() > (best ? best->getAddValue() : 0))
      best = &line;
  return best;
}
