#pragma once
#include <string>

#include "Base/TextKey.h"

// A text of the clan; with arguments it serves as their format.
template <class... A>
std::string clanText(const std::string& key, const A&... arguments) {
  return TextKey{"clanNew.xml", key.c_str()}.text(arguments...);
}
