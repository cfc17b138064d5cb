#pragma once
#include <json/json.h>

struct lua_State;

namespace sample {

// A table with the keys 1 to n is a list, and so is an empty one unless its metatable has "isObject".
void pushJson(lua_State* lua, const Json::Value& value);
Json::Value toJson(lua_State* lua, int index);

}  // namespace sample
