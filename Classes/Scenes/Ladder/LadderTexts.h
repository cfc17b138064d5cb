/*
 * Fetches texts from ladder.xml and builds the picture name for a tier.
 */
#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string ladderText(const char* key, const A&... arguments) {
  return TextKey{"ladder.xml", key}.text(arguments...);
}

inline std::string tierPicture(int tier) { return format("ladder_rank_%d.png", tier); }
