#pragma once
#include "Base/TextKey.h"

// A club's name with its server, in competitions across servers. Channels other than the two phones' name no server.
inline std::string nameWithServer(const std::string& club, int channel, int sid, const char* table = "ladder.xml") {
  constexpr int kAndroid = 1, kIos = 101;
  if (channel != kAndroid && channel != kIos) return club;
  return TextKey{table, channel == kAndroid ? "name_android" : "name_ios"}.text(club, sid);
}

// The same in the lists of past winners: "name_S7".
inline std::string nameWithServerId(const std::string& club, int sid) {
  return sid > 0 && !club.empty() ? format("%s_S%d", club, sid) : club;
}
