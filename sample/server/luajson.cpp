/*
 * Converts values recursively between JSON and the Lua stack. pushJson() leaves exactly one new
 * value on top, and toJson() leaves the stack as it found it, which the loops over tables depend
 * on.
 */
#include "sample/server/luajson.h"

#include <cmath>
#include <lua.hpp>

namespace sample {
namespace {

// Whole numbers become integers, so 3.0 turns into 3 while 2.5 stays as it is. Below the limit,
// which is just under 2^53, a double holds every whole number exactly.
Json::Value jsonNumber(double value) {
  constexpr double kLargestWhole = 9e15;
  if (value == std::floor(value) && std::abs(value) < kLargestWhole) return static_cast<Json::Int64>(value);
  return value;
}

// The index must be absolute, since the loop pushes values. A table is a list if all its keys lie
// between 1 and its length and there are as many of them as that. A text key counts as 0, so {10,
// 20, x = 1} is an object.
bool isJsonList(lua_State* lua, int table) {
  const size_t length = lua_objlen(lua, table);
  size_t count = 0;
  for (lua_pushnil(lua); lua_next(lua, table); lua_pop(lua, 1)) {
    const double key = lua_type(lua, -2) == LUA_TNUMBER ? lua_tonumber(lua, -2) : 0;
    // Leaving the loop early means removing both the key and the value of lua_next().
    if (key < 1 || key > static_cast<double>(length)) return lua_pop(lua, 2), false;
    ++count;
  }
  if (count == 0 && luaL_getmetafield(lua, table, "isObject")) return lua_pop(lua, 1), false;
  return count == length;
}

Json::Value jsonOfTable(lua_State* lua, int table) {
  // Each level of nesting keeps its slots while the inner ones are converted. If the stack cannot
  // grow further, the inner table becomes null.
  if (!lua_checkstack(lua, 4)) return {};
  if (isJsonList(lua, table)) {
    Json::Value entries{Json::arrayValue};
    for (int i = 1, length = static_cast<int>(lua_objlen(lua, table)); i <= length; ++i, lua_pop(lua, 1)) {
      lua_rawgeti(lua, table, i);
      entries.append(toJson(lua, -1));
    }
    return entries;
  }
  Json::Value members{Json::objectValue};
  // Removes the copy and the value, but leaves the original key, from which lua_next() continues.
  for (lua_pushnil(lua); lua_next(lua, table); lua_pop(lua, 2)) {
    lua_pushvalue(lua, -2);  // a copy, since lua_tostring() turns a number into a text
    // Keys that are neither texts nor numbers, such as booleans, have no name here and are left
    // out.
    if (const char* name = lua_tostring(lua, -1)) members[name] = toJson(lua, -2);
  }
  return members;
}

}  // namespace

void pushJson(lua_State* lua, const Json::Value& value) {
  lua_checkstack(lua, 4);
  if (value.isArray()) {
    lua_createtable(lua, static_cast<int>(value.size()), 0);
    int place = 0;
    for (const Json::Value& entry : value) {
      pushJson(lua, entry);
      lua_rawseti(lua, -2, ++place);
    }
  } else if (value.isObject()) {
    lua_createtable(lua, 0, static_cast<int>(value.size()));
    for (auto one = value.begin(); one != value.end(); ++one) {
      pushJson(lua, *one);
      lua_setfield(lua, -2, one.name().c_str());
    }
    // An empty Lua table would come back as an array, so an empty object gets the mark that
    // isJsonList() looks for.
    if (!value.empty()) return;
    lua_newtable(lua);
    lua_pushboolean(lua, true);
    lua_setfield(lua, -2, "isObject");
    lua_setmetatable(lua, -2);
  } else if (value.isString()) {
    const std::string bytes = value.asString();
    lua_pushlstring(lua, bytes.data(), bytes.size());
  } else if (value.isBool()) {
    lua_pushboolean(lua, value.asBool());
  } else if (value.isNumeric()) {
    // Lua gets a double, so integers beyond 2^53 may be rounded.
    lua_pushnumber(lua, value.asDouble());
  } else {
    lua_pushnil(lua);
  }
}

Json::Value toJson(lua_State* lua, int index) {
  switch (lua_type(lua, index)) {
    case LUA_TNUMBER:
      return jsonNumber(lua_tonumber(lua, index));
    case LUA_TSTRING:
      return std::string(lua_tostring(lua, index), lua_objlen(lua, index));
    case LUA_TBOOLEAN:
      return lua_toboolean(lua, index) != 0;
    case LUA_TTABLE:
      // Turns an index counted from the top into an absolute one: with 5 values on the stack, -1
      // becomes 5.
      return jsonOfTable(lua, index > 0 ? index : lua_gettop(lua) + 1 + index);
    default:
      return {};
  }
}

}  // namespace sample
