#pragma once
#include <json/json.h>

struct lua_State;

namespace sample {

// Convert between JSON and Lua. A table with the keys 1 to n is an array. So is an empty table, unless its metatable
// has "isObject".
void pushJson(lua_State* lua, const Json::Value& value);
Json::Value toJson(lua_State* lua, int index);

}  // namespace sample
