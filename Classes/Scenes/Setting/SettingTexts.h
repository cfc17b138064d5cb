/*
 * Finds a text of "setting.xml" by its key and passes on the arguments.
 */
#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string settingText(const std::string& key, const A&... arguments) {
  return TextKey{"setting.xml", key.c_str()}.text(arguments...);
}
