#pragma once
#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Countries/Shared/CupNames.h"

// A side of a match, or a club of a group's table.
inline std::string nationSide(const std::string& name, int channel, int sid) {
  return cupSideName(name, channel, sid, texts::nation, "nation_lunkong");
}

inline char tierLetter(int tier) { return static_cast<char>('A' + std::clamp(tier, 1, 26) - 1); }
