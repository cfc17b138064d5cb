#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"

// How the dressing room sorts its lists, and what it can sell. Higher scores come first.
namespace cardRules {

// Sorts starters before substitutes, and substitutes before the others; in each group the best come first.
long long squadScore(const PlayerInstanceVo& player);
long long saleScore(const PlayerInstanceVo& player);  // few stars first
long long wearerScore(const PlayerInstanceVo& player, bool wears);

bool isForSale(const PlayerInstanceVo& player);
bool isForSale(const EquipmentInstanceVo& piece);
// Returns whether the piece can be sold and is in no saved set. Only then may a one-key choice take it.
bool isIdle(const EquipmentInstanceVo& piece);
// Returns whether the one-key sale includes the card or piece.
bool isSpare(const PlayerInstanceVo& player);
bool isSpare(const EquipmentInstanceVo& piece);
inline constexpr int kMostSpareStars = 3;

long long priceOf(const EquipmentInstanceVo& piece);

}  // namespace cardRules
