/*
 * Looks up texts by key and fills in their arguments: cardWord in reinforce.xml, cardMessage in
 * popup.xml.
 */
#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string cardWord(const char* key, const A&... arguments) {
  return TextKey{"reinforce.xml", key}.text(arguments...);
}

template <class... A>
std::string cardMessage(const char* key, const A&... arguments) {
  return TextKey{"popup.xml", key}.text(arguments...);
}
