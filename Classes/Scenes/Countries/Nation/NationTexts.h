#pragma once
#include "Base/Texts.h"
#include "Scenes/Countries/Shared/CupNames.h"

// Returns the text for a side of a match, or for a club in a group's table.
inline std::string nationSide(const std::string& name, int channel, int sid) {
  return cupSideName(name, channel, sid, texts::nation, "nation_lunkong");
}
