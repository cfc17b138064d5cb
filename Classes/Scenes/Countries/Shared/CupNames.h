#pragma once
#include <algorithm>

#include "Scenes/Common/Labels/ServerName.h"

// Returns the name for a side of a match in the nation cup or the top match, with the server's name. Without a server
// it returns the plain name, or the text for a bye.
//   const std::string home = cupSideName(name, channel, sid, texts::nation, "nation_lunkong");
inline std::string cupSideName(const std::string& name, int channel, int sid, const TextTable& table,
                               const char* byeKey = "") {
  if (sid > 0) return nameOnPhones(name, channel, sid, table);
  return name.empty() ? table(byeKey) : name;
}

// Returns the letter for a tier or group of both cups: A, B, C and so on.
inline constexpr int kCupLetters = 62;
inline char cupLetter(int number) { return static_cast<char>('A' + std::clamp(number, 1, kCupLetters) - 1); }
