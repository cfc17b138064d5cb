#pragma once
#include "Data/Record.h"
#include "engine/base/json.h"

// Reads how many of some items the club has after an action, by item.
//   propDic = readItemCounts(list(data, "propList"));
inline IntDictionary readItemCounts(const Json::Value& entries, const char* idMember = "id") {
  IntDictionary counts;
  for (const Json::Value& entry : entries) counts.set(integer(entry, idMember), make<Box<int>>(integer(entry, "num")));
  return counts;
}
