#pragma once
#include <array>
#include <string>

#include "Data/Records/EquipmentInstanceVo.h"

// One of a piece's two attributes, as shown on the pages for levels and stars.
struct GrownAttribute {
  bool exists = false;
  std::string name;
  int value = 0;
};
// Returns the attributes at the given star and level, without the bonuses of remould and identification.
std::array<GrownAttribute, 2> grownAttributes(const EquipmentInstanceVo& piece, int star, int level);

// Returns the price of the given number of levels. Levels above the cap cost nothing.
int levelUpCoins(const EquipmentInstanceVo& piece, int levels);

// Updates the power of the player whose equipment has this piece as its soul, if there is one.
void soulHasGrown(const EquipmentInstanceVo& piece);

struct BreakThroughCost {
  std::array<int, 2> items{};  // amounts of the two materials
  int coins = 0;
};
BreakThroughCost breakThroughCost(const EquipmentInstanceVo& piece);  // all 0 at the last star
