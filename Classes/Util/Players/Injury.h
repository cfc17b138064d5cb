#pragma once
#include "Data/Records/PlayerInstanceVo.h"

// PlayerInstanceVo::getWound() is 1 for a light and 2 for a heavy injury.
constexpr bool isInjury(int wound) { return wound == 1 || wound == 2; }

// Returns true for an injured player until he is discharged from the infirmary, even when he has healed.
inline bool isInjured(const PlayerInstanceVo& player) { return isInjury(player.getWound()); }

inline constexpr int kLightInjuryLoss = 35, kHeavyInjuryLoss = 90;  // percent of the player's power
