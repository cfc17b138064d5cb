#pragma once
#include "Base/Texts.h"
#include "Util/Helpers/ServerMark.h"

// Return a club's name with its server, for competitions across servers (nameWithServerMark() is in ServerMark.h). Each
// competition has its own rule:
//
//                            Android      iOS          other channel   no server (sid below 1)
//   nameWithServer           in words     in words     name            in words
//   nameOnPhones             in words     in words     ""              in words
//   nameWithServerMark       name_S7      name_A7      name_S7         name
//   nameWithServerId         name_S7      name_S7      name_S7         name
//
// "In words" means the texts "name_android" and "name_ios" of a text table.
inline std::string nameOnPhones(const std::string& club, int channel, int sid, const TextTable& table) {
  if (channel != kAndroidChannel && channel != kIosChannel) return "";
  return table(channel == kAndroidChannel ? "name_android" : "name_ios", club, sid);
}

inline std::string nameWithServer(const std::string& club, int channel, int sid,
                                  const TextTable& table = texts::ladder) {
  const bool phone = channel == kAndroidChannel || channel == kIosChannel;
  return phone ? nameOnPhones(club, channel, sid, table) : club;
}

// For lists of past winners.
inline std::string nameWithServerId(const std::string& club, int sid) {
  return sid > 0 && !club.empty() ? formatted("%s_S%d", club, sid) : club;
}
