#pragma once
#include "Base/TextKey.h"
#include "Scenes/Common/Pops/CommonTip.h"

template <class... A>
std::string transferText(const std::string& key, const A&... arguments) {
  return TextKey{"reinforce.xml", key.c_str()}.text(arguments...);
}

inline void showTransferTip(const char* key) { CommonTip::show(transferText(key)); }
