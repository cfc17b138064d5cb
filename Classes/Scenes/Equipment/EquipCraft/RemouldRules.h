#pragma once
#include <array>
#include <string>
#include <vector>

#include "Data/Items/CommonEquipmentReformProp.h"
#include "Data/Names/Items.h"
#include "Data/Records/TeamRecords.h"

// Every remould of equipment needs the first material. Options 2 to 4 each need one of the others as well.
constexpr std::array kRemouldMaterials{item::kRemouldMaterial, 755, 756, 757};
constexpr int kRemouldOptions = static_cast<int>(kRemouldMaterials.size());

struct EquipRemouldCost {
  int coins = 0, lockItems = 0;
  std::array<int, kRemouldMaterials.size()> materials{};
  bool operator==(const EquipRemouldCost&) const = default;
};

struct EquipRemouldPrices {
  Dictionary<EquipRemouldCostVo> byLocks, byOption;

  // Uses the amounts in the table's rows, but ignores the items named there. Without a row the cost is 0.
  EquipRemouldCost costOf(int locks, int option) const;
};

std::vector<int> lockedSlots(const Dictionary<EquipRemouldVo>& slots);

// Returns the slot with the highest value, or the first of several equal ones. Returns null if all are locked or empty.
const EquipRemouldVo* bestRoll(const Dictionary<EquipRemouldVo>& rolled, const std::vector<int>& locked);
