#pragma once
#include "Base/Texts.h"
#include "Data/Records/PlayerInstanceVo.h"

long long healingLeft(const PlayerInstanceVo& player);  // seconds; below 1: he has healed
std::string recoveryText(long long secondsLeft);

// Returns the club's injured players: the one with the id "first", then those who heal soonest.
std::vector<Ref<PlayerInstanceVo>> injuredPlayers(long long first);
