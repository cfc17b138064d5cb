#pragma once
#include <string>

#include "Data/Items/FightSpiritData.h"

constexpr int kSpiritSlots = 6;

struct SpiritWearer {
  long long playerId = 0;
  int layerType = 0;  // 0: the club, 1: the best world cup
};

// Returns the fight spirits that the player wears, by slot. "all": the spirits of his squad.
Dictionary<FightSpiritVo> spiritsWornBy(long long playerId, const Dictionary<FightSpiritVo>& all);

// Returns the bonuses of the suits among these spirits, one paragraph each, or "" if there is no suit.
std::string suitTextOf(const Dictionary<FightSpiritVo>& worn);
