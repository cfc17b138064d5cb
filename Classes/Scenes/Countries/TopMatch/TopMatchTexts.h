#pragma once
#include "Base/Texts.h"
#include "Scenes/Countries/Shared/CupNames.h"

// Returns the name for a side of a knock-out match. Without a server the side is not known yet.
inline std::string topMatchSide(const std::string& name, int channel, int sid) {
  return sid > 0 ? nameOnPhones(name, channel, sid, texts::worldcup2018) : texts::worldcup2018("ranknone");
}

// Returns the name of a club in a group.
inline std::string topMatchGroupSide(const std::string& name, int channel, int sid) {
  return cupSideName(name, channel, sid, texts::worldcup2018);
}
