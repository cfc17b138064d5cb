#pragma once
#include "Base/Texts.h"
#include "Scenes/Countries/Shared/CupNames.h"

// A side of a match, or a club of a group's table.
inline std::string nationSide(const std::string& name, int channel, int sid) {
  return cupSideName(name, channel, sid, texts::nation, "nation_lunkong");
}
