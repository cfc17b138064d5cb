#pragma once
#include "Base/TextKey.h"

inline std::string reviewText(const std::string& key) { return StringHelp::get("stars.xml", key); }

// Those of the entry screen stand with the activities.
template <class... A>
std::string reviewEntryText(const char* key, const A&... arguments) {
  return TextKey{"activity.xml", key}.text(arguments...);
}
