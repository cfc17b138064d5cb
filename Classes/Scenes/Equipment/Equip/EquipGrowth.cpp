/*
 * Computes attribute values and prices for the growth pages from the tables of EquipmentLevel,
 * without changing the piece itself.
 */
#include "Scenes/Equipment/Equip/EquipGrowth.h"

#include <algorithm>

#include "Data/Items/EquipmentLevel.h"
#include "Data/Names/Items.h"
#include "Data/Records/LevelCap.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Util/Players/PlayerChanges.h"
#include "engine/base/whole.h"

std::array<GrownAttribute, 2> grownAttributes(const EquipmentInstanceVo& piece, int star, int level) {
  const auto grown = [&](int kind, int base, int grow) -> GrownAttribute {
    constexpr int kNoAttribute = 100;
    // For a negative kind or 100 the result keeps its defaults: it doesn't exist, has no name and
    // its value is 0.
    if (kind < 0 || kind == kNoAttribute) return {};
    const double value = EquipmentLevel::getInstance()->getAddValue(piece.getInitStar(), star, base, grow, level);
    return {true, attributeName(kind), toWhole(value)};
  };
  return {grown(piece.getAddType1(), piece.getAddBase1(), piece.getAddGrow1()),
          grown(piece.getAddType2(), piece.getAddBase2(), piece.getAddGrow2())};
}

int levelUpCoins(const EquipmentInstanceVo& piece, int levels) {
  // With level 38, 5 more levels and a cap of 40, only the coins from 38 to 40 are counted.
  const int to = std::min(piece.getLevel() + levels, levelCap(piece.getStar()));
  return EquipmentLevel::getInstance()->getTotalCoinByLevel(piece.getLevel(), to, piece.getStar());
}

void soulHasGrown(const EquipmentInstanceVo& piece) { playerChanged(piece.getSoulPayerId()); }

BreakThroughCost breakThroughCost(const EquipmentInstanceVo& piece) {
  BreakThroughCost cost;
  if (piece.getStar() >= kLastStar) return cost;
  IntDictionary needs;
  EquipmentLevel::getInstance()->getTupoPropsByStar(piece.getInitStar(), piece.getStar() + 1, needs);
  // Materials take the two places in the order in which the dictionary yields them. Coins are kept
  // apart and use no place, and further materials are passed over.
  size_t place = 0;
  for (auto [item, need] : needs) {
    if (item == item::kCoin)
      cost.coins = need.value;
    else if (place < cost.items.size())
      cost.items[place++] = need.value;
  }
  return cost;
}
