#pragma once
#include <string>

#include "engine/base/text.h"

// The mark of a server, which models add to the names of clubs: "_S7", on iOS "_A7". It is empty without a server.
inline constexpr int kAndroidChannel = 1, kIosChannel = 101;

inline std::string serverMark(int channel, int sid) {
  return sid < 1 ? "" : formatted(channel == kIosChannel ? "_A%d" : "_S%d", sid);
}
inline std::string nameWithServerMark(const std::string& club, int channel, int sid) {
  return club.empty() ? "" : club + serverMark(channel, sid);
}
