/*
 * Looks up a text in activity.xml and fills in the values.
 */
#pragma once
#include "Base/TextKey.h"

template <class... A>
std::string activityText(const char* key, const A&... values) {
  return TextKey{"activity.xml", key}.text(values...);
}
