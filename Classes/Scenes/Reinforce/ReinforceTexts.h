/*
 * Fetches texts from reinforce.xml by key, and shows one as a tip.
 */
#pragma once
#include "Base/TextKey.h"
#include "Scenes/Common/Pops/CommonTip.h"

template <class... A>
std::string reinforceText(const char* key, const A&... arguments) {
  return TextKey{"reinforce.xml", key}.text(arguments...);
}

inline void reinforceTip(const char* key) { CommonTip::show(reinforceText(key)); }
