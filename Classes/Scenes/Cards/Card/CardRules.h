#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"

// The orders and the sale of the dressing room. Higher scores come first.
namespace cardRules {

long long squadScore(const PlayerInstanceVo& player);  // starters, substitutes, then the others; the best first
long long saleScore(const PlayerInstanceVo& player);   // few stars first
long long wearerScore(const PlayerInstanceVo& player, bool wears);

bool isForSale(const PlayerInstanceVo& player);
bool isForSale(const EquipmentInstanceVo& piece);
bool isIdle(const EquipmentInstanceVo& piece);  // for sale, and in no saved set: any one-key choice may take it
// What the one-key sale takes.
bool isSpare(const PlayerInstanceVo& player);
bool isSpare(const EquipmentInstanceVo& piece);
inline constexpr int kMostSpareStars = 3;

long long priceOf(const EquipmentInstanceVo& piece);

}  // namespace cardRules
