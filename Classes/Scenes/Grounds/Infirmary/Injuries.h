#pragma once
#include "Base/Texts.h"
#include "Data/Records/PlayerInstanceVo.h"

// Returns true for an injured player until he is discharged, even when he has healed.
inline bool isInjured(const PlayerInstanceVo& player) { return player.getWound() == 1 || player.getWound() == 2; }
long long healingLeft(const PlayerInstanceVo& player);  // seconds; below 1: he has healed
std::string recoveryText(long long secondsLeft);

// Returns the club's injured players: the one with the id "first", then those who heal soonest.
std::vector<Ref<PlayerInstanceVo>> injuredPlayers(long long first);
