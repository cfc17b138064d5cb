#pragma once
#include "Base/TextKey.h"

// A text table of the game; Base/Texts.h lists them all. With arguments, the text is used as a format. An empty key
// gives "".
struct TextTable {
  const char* file;

  constexpr operator const char*() const { return file; }

  std::string operator()(std::string_view key) const { return key.empty() ? "" : StringHelp::get(file, key); }
  template <class... A>
  std::string operator()(std::string_view key, const A&... arguments) const {
    return formatted((*this)(key), arguments...);
  }
};
