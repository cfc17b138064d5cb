#pragma once
#include "Base/TextKey.h"
#include "Data/Records/PlayerInstanceVo.h"

constexpr int kOrdinaryPack = 735, kSeniorPack = 736;
constexpr int kOrdinaryPackIcon = 11, kSeniorPackIcon = 10;  // of LabelCoin

template <class... A>
std::string infirmaryText(const char* key, const A&... arguments) {
  if constexpr (sizeof...(A) == 0)
    return TextKey{"infirmary.xml", key}.text();
  else
    return TextKey{"infirmary.xml", key}.text(arguments...);
}

// Until he is discharged, also when his time is over.
inline bool isInjured(const PlayerInstanceVo& player) { return player.getWound() == 1 || player.getWound() == 2; }
long long healingLeft(const PlayerInstanceVo& player);  // seconds; below 1: he has healed
std::string recoveryText(long long secondsLeft);

// The club's injured: that one first, then those who heal soonest.
std::vector<Ref<PlayerInstanceVo>> injuredPlayers(long long first);
