#pragma once
#include "Base/Texts.h"
#include "Util/Helpers/ServerMark.h"

// A club's name with its server, in competitions across servers. Which of these a competition uses is its own rule:
//
//                            Android      iOS          another      no server (sid below 1)
//   nameWithServer           in words     in words     name         in words
//   nameOnPhones             in words     in words     ""           in words
//   nameWithServerMark       name_S7      name_A7      name_S7      name
//   nameWithServerId         name_S7      name_S7      name_S7      name
//
// The words are "name_android" and "name_ios" of a text table.
inline std::string nameOnPhones(const std::string& club, int channel, int sid, const TextTable& table) {
  if (channel != kAndroidChannel && channel != kIosChannel) return "";
  return table(channel == kAndroidChannel ? "name_android" : "name_ios", club, sid);
}

inline std::string nameWithServer(const std::string& club, int channel, int sid,
                                  const TextTable& table = texts::ladder) {
  const bool phone = channel == kAndroidChannel || channel == kIosChannel;
  return phone ? nameOnPhones(club, channel, sid, table) : club;
}

// In the lists of past winners.
inline std::string nameWithServerId(const std::string& club, int sid) {
  return sid > 0 && !club.empty() ? formatted("%s_S%d", club, sid) : club;
}
