#pragma once
#include "Base/Texts.h"
#include "Scenes/Countries/Shared/CupNames.h"

// A side of a knock-out match; without a server nobody has this place yet.
inline std::string topMatchSide(const std::string& name, int channel, int sid) {
  return sid > 0 ? nameOnPhones(name, channel, sid, texts::worldcup2018) : texts::worldcup2018("ranknone");
}

// A club of a group.
inline std::string topMatchGroupSide(const std::string& name, int channel, int sid) {
  return cupSideName(name, channel, sid, texts::worldcup2018);
}
