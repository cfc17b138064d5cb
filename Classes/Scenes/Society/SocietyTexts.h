/*
 * Looks up a text in society.xml by its key and fills in the arguments.
 */
#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string societyText(const std::string& key, const A&... arguments) {
  return TextKey{"society.xml", key.c_str()}.text(arguments...);
}
