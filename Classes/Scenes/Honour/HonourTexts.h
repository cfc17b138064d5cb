/*
 * Fetches a text from stadium.xml and fills in its arguments.
 */
#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string hallText(const std::string& key, const A&... arguments) {
  return TextKey{"stadium.xml", key.c_str()}.text(arguments...);
}
