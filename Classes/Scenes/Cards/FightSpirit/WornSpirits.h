#pragma once
#include <string>

#include "Data/Items/FightSpiritData.h"

constexpr int kSpiritSlots = 6;

struct SpiritWearer {
  long long playerId = 0;
  int layerType = 0;  // 0: the club, 1: the best world cup
};

// Those of a squad's fight spirits that the player wears, by slot.
Dictionary<FightSpiritVo> spiritsWornBy(long long playerId, const Dictionary<FightSpiritVo>& all);

// The bonuses of their suits, a paragraph each; "" without any.
std::string suitTextOf(const Dictionary<FightSpiritVo>& worn);
