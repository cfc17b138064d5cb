#pragma once
#include "Scenes/Common/Labels/ServerName.h"

// Returns "Won by ...", on some channels with the server.
inline std::string snatchWinner(const std::string& club, int channel, int sid) {
  if (channel == kAndroidChannel) return texts::snatch("winName_android", club, sid);
  if (channel == kIosChannel) return texts::snatch("winName_ios", club, sid);
  return texts::snatch("winName", club);
}
