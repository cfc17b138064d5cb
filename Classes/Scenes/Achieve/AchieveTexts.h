/*
 * Looks up a text in achieve.xml by key, with its arguments.
 */
#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string achieveText(const std::string& key, const A&... arguments) {
  return TextKey{"achieve.xml", key.c_str()}.text(arguments...);
}
