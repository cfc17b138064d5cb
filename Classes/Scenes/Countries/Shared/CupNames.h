#pragma once
#include "Scenes/Common/Labels/ServerName.h"

// A side of a match in the nation cup or the top match: with its server in the words of the cup's texts. Without a
// server it has its bare name, or the text for a bye.
//   const std::string home = cupSideName(name, channel, sid, texts::nation, "nation_lunkong");
inline std::string cupSideName(const std::string& name, int channel, int sid, const TextTable& table,
                               const char* byeKey = "") {
  if (sid > 0) return nameOnPhones(name, channel, sid, table);
  return name.empty() ? table(byeKey) : name;
}
