#pragma once
#include <algorithm>

#include "Scenes/Common/Labels/ServerName.h"

// A side of a match in the nation cup or the top match: with its server in the words of the cup's texts. Without a
// server it has its bare name, or the text for a bye.
//   const std::string home = cupSideName(name, channel, sid, texts::nation, "nation_lunkong");
inline std::string cupSideName(const std::string& name, int channel, int sid, const TextTable& table,
                               const char* byeKey = "") {
  if (sid > 0) return nameOnPhones(name, channel, sid, table);
  return name.empty() ? table(byeKey) : name;
}

// A, B, C ... for the tiers and groups of both cups, as far as there are signs.
inline constexpr int kCupLetters = 62;
inline char cupLetter(int number) { return static_cast<char>('A' + std::clamp(number, 1, kCupLetters) - 1); }
