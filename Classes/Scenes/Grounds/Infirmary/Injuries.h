#pragma once
#include "Base/Texts.h"
#include "Data/Records/PlayerInstanceVo.h"

// Until he is discharged, also when his time is over.
inline bool isInjured(const PlayerInstanceVo& player) { return player.getWound() == 1 || player.getWound() == 2; }
long long healingLeft(const PlayerInstanceVo& player);  // seconds; below 1: he has healed
std::string recoveryText(long long secondsLeft);

// The club's injured: that one first, then those who heal soonest.
std::vector<Ref<PlayerInstanceVo>> injuredPlayers(long long first);
