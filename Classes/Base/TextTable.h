#pragma once
#include "Base/TextKey.h"

// The text table in which a feature finds its words. With arguments the text is a format; no key gives "".
//   inline constexpr TextTable ladderText{"ladder.xml"};
//   label->setText(ladderText("season", number));
struct TextTable {
  const char* file;

  std::string operator()(std::string_view key) const { return key.empty() ? "" : StringHelp::get(file, key); }
  template <class... A>
  std::string operator()(std::string_view key, const A&... arguments) const {
    return format((*this)(key), arguments...);
  }
};
