#pragma once
#include <array>
#include <string>
#include <vector>

#include "Data/Items/CommonEquipmentReformProp.h"
#include "Data/Names/Items.h"
#include "Data/Records/TeamRecords.h"

// The first material goes into every remould of equipment; options 2 to 4 each take one of the others as well.
constexpr std::array kRemouldMaterials{item::kRemouldMaterial, 755, 756, 757};
constexpr int kRemouldOptions = static_cast<int>(kRemouldMaterials.size());

struct EquipRemouldCost {
  int coins = 0, lockItems = 0;
  std::array<int, kRemouldMaterials.size()> materials{};
  bool operator==(const EquipRemouldCost&) const = default;
};

struct EquipRemouldPrices {
  Dictionary<EquipRemouldCostVo> byLocks, byOption;

  // Only the counts of the rows are looked at, not the items that they name. What has no row costs nothing.
  EquipRemouldCost costOf(int locks, int option) const;
};

std::vector<int> lockedSlots(const Dictionary<EquipRemouldVo>& slots);

// The highest value of a roll, of equal ones the first; none if all are locked or empty.
const EquipRemouldVo* bestRoll(const Dictionary<EquipRemouldVo>& rolled, const std::vector<int>& locked);
