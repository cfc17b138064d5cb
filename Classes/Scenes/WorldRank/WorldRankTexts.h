#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string worldRankText(const char* key, const A&... arguments) {
  return TextKey{"worldrank.xml", key}.text(arguments...);
}
