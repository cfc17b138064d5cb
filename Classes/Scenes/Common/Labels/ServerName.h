#pragma once
#include "Base/TextTable.h"

// A club's name with its server, in competitions across servers. Which of these a competition uses is its own rule:
//
//                            Android      iOS          another      no server (sid below 1)
//   nameWithServer           in words     in words     name         in words
//   nameOnPhones             in words     in words     ""           in words
//   nameWithServerMark       name_S7      name_A7      name_S7      name
//   nameWithServerId         name_S7      name_S7      name_S7      name
//
// The words are "name_android" and "name_ios" of a text table.
inline constexpr int kAndroidChannel = 1, kIosChannel = 101;

inline std::string nameOnPhones(const std::string& club, int channel, int sid, const TextTable& texts) {
  if (channel != kAndroidChannel && channel != kIosChannel) return "";
  return texts(channel == kAndroidChannel ? "name_android" : "name_ios", club, sid);
}

inline std::string nameWithServer(const std::string& club, int channel, int sid, const char* table = "ladder.xml") {
  const bool phone = channel == kAndroidChannel || channel == kIosChannel;
  return phone ? nameOnPhones(club, channel, sid, {table}) : club;
}

inline std::string nameWithServerMark(const std::string& club, int channel, int sid) {
  if (sid < 1 || club.empty()) return club;
  return format(channel == kIosChannel ? "%s_A%d" : "%s_S%d", club, sid);
}

// In the lists of past winners.
inline std::string nameWithServerId(const std::string& club, int sid) {
  return sid > 0 && !club.empty() ? format("%s_S%d", club, sid) : club;
}
