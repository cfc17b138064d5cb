#pragma once
#include "Data/Record.h"
#include "engine/base/json.h"

// What the club holds of some items after an action, by item.
//   propDic = readItemCounts(list(data, "propList"));
inline IntDictionary readItemCounts(const Json::Value& entries, const char* idMember = "id") {
  IntDictionary counts;
  for (const Json::Value& entry : entries) counts.set(integer(entry, idMember), make<Box<int>>(integer(entry, "num")));
  return counts;
}
