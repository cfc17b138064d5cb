#pragma once
#include "Data/Items/FightSpiritData.h"

// What the fight spirits that a player wears (by slot, 1 to 6) bring as suits, a paragraph each; "" where they make
// none.
std::string suitBonusText(const Dictionary<FightSpiritVo>& worn);
