#pragma once
#include <array>
#include <string>

#include "Data/Records/EquipmentInstanceVo.h"

// One of a piece's two attributes, as the screens of levels and stars show it.
struct GrownAttribute {
  bool exists = false;
  std::string name;
  int value = 0;
};
// At that star and level, without remould and identification.
std::array<GrownAttribute, 2> grownAttributes(const EquipmentInstanceVo& piece, int star, int level);

// The price of so many more levels, or of as many as are left below the cap.
int levelUpCoins(const EquipmentInstanceVo& piece, int levels);

// A soul that has grown brings more to whoever wears its host.
void soulHasGrown(const EquipmentInstanceVo& piece);

struct BreakThroughCost {
  std::array<int, 2> items{};  // how many of the two materials
  int coins = 0;
};
BreakThroughCost breakThroughCost(const EquipmentInstanceVo& piece);  // nothing at the last star
