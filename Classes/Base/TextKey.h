#pragma once
#include <string>

#include "Base/StringHelp.h"
#include "engine/base/text.h"

// Names a text by its table and key, for constant tables. An empty key gives "".
//   constexpr TextKey kPoints{texts::home, "dian"};
//   label->setText(kPoints.text(points));
struct TextKey {
  const char* table = "";
  const char* key = "";

  constexpr explicit operator bool() const { return *key != '\0'; }
  std::string text() const { return *this ? StringHelp::get(table, key) : ""; }
  template <class... A>
  std::string text(const A&... arguments) const {  // uses the text as a format
    return formatted(text(), arguments...);
  }
};
