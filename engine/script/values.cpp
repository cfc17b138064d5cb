#include "engine/script/values.h"

#include "engine/base/mainthread.h"

namespace script {
namespace {

using Held = Weak<Object>;

// Members of a type's metatable, which scripts cannot reach.
constexpr const char *kMethods = ".methods", *kIsOne = ".isOne";

// Called when Lua deletes a reference to an object. A script may still find the reference in a table with weak keys, so
// it is set to null.
int collect(lua_State* state) {
  delete static_cast<Held*>(std::exchange(*static_cast<void**>(lua_touserdata(state, 1)), nullptr));
  return 0;
}

// Returns a value that a script has stored on the object, or else a method. The function of tolua would also return
// members of the metatable.
int lookUp(lua_State* state) {
  lua_getfenv(state, 1);
  if (!lua_rawequal(state, -1, LUA_REGISTRYINDEX)) {
    lua_pushvalue(state, 2);
    lua_rawget(state, -2);
    if (!lua_isnil(state, -1)) return 1;
  }
  lua_pushvalue(state, 2);
  lua_gettable(state, lua_upvalueindex(1));
  return 1;
}

int cast(lua_State* state) {
  Object* const object = objectAt(state, 1);
  const char* const type = luaL_checkstring(state, 2);
  luaL_getmetatable(state, type);
  if (!object || !lua_istable(state, -1)) return 0;
  lua_pushstring(state, kIsOne);
  lua_rawget(state, -2);
  const auto isOne = reinterpret_cast<bool (*)(Object*)>(lua_touserdata(state, -1));
  if (!isOne || !isOne(object)) return 0;
  push(state, Ref<Object>(object), type);
  return 1;
}

int typeOf(lua_State* state) {
  lua_settop(state, 1);
  if (lua_isuserdata(state, 1))
    tolua_typename(state, 1);
  else
    lua_pushstring(state, luaL_typename(state, 1));
  return 1;
}

int isNull(lua_State* state) {
  lua_pushboolean(state, objectAt(state, 1) == nullptr);
  return 1;
}

// Sets a member to the value on top of the stack, without calling tolua's handlers.
void setMember(lua_State* state, int table, const char* name) {
  lua_pushstring(state, name);
  lua_insert(state, -2);
  lua_rawset(state, table);
}

}  // namespace

Object* objectAt(lua_State* state, int index) {
  tolua_Error fault;
  if (index <= 0 || lua_type(state, index) != LUA_TUSERDATA || !tolua_isusertype(state, index, "Object", 0, &fault))
    return nullptr;
  const auto* held = static_cast<Held*>(tolua_tousertype(state, index, nullptr));
  return held ? held->get() : nullptr;
}

std::string textAt(lua_State* state, int index) {
  size_t length = 0;
  const char* text = index > 0 && lua_isstring(state, index) ? lua_tolstring(state, index, &length) : nullptr;
  return text ? std::string(text, length) : "";
}

void push(lua_State* state, const Ref<Object>& object, const char* type) {
  if (!object) return lua_pushnil(state);
  runOnMain([object] {});
  tolua_pushusertype_and_takeownership(state, new Held(object), type);
}

void push(lua_State* state, const Json::Value& value) {
  if (!lua_checkstack(state, 4)) return lua_pushnil(state);
  switch (value.type()) {
    case Json::nullValue:
      return lua_pushnil(state);
    case Json::booleanValue:
      return lua_pushboolean(state, value.asBool());
    case Json::stringValue:
      return push(state, value.asString());
    case Json::arrayValue:
      lua_newtable(state);
      for (Json::ArrayIndex i = 0; i < value.size(); ++i) {
        push(state, value[i]);
        lua_rawseti(state, -2, static_cast<int>(i) + 1);
      }
      return;
    case Json::objectValue:
      lua_newtable(state);
      for (auto member = value.begin(); member != value.end(); ++member) {
        push(state, member.name());
        push(state, *member);
        lua_rawset(state, -3);
      }
      return;
    default:
      return lua_pushnumber(state, value.asDouble());
  }
}

void openTypes(lua_State* state) {
  constexpr luaL_Reg kHarmless[] = {{"cast", cast}, {"type", typeOf}, {"isnull", isNull}, {}};
  tolua_open(state);
  lua_newtable(state);
  luaL_register(state, nullptr, kHarmless);
  lua_setglobal(state, "tolua");
}

// Makes a type known to scripts. Its global name is a plain table of methods; tolua would put the metatable itself
// there.
void openType(lua_State* state, const char* name, const char* base, bool (*isOne)(Object*)) {
  tolua_usertype(state, name);
  lua_newtable(state);  // tolua needs a module; this one is not kept
  tolua_cclass(state, name, name, base, collect);
  lua_pop(state, 1);

  luaL_getmetatable(state, name);
  const int metatable = lua_gettop(state);
  lua_newtable(state);
  if (*base) {
    lua_newtable(state);
    pushMethods(state, base);
    lua_setfield(state, -2, "__index");
    lua_setmetatable(state, -2);
  }
  lua_pushvalue(state, -1);
  lua_setglobal(state, name);
  lua_pushvalue(state, -1);
  setMember(state, metatable, kMethods);
  lua_pushcclosure(state, lookUp, 1);
  setMember(state, metatable, "__index");
  lua_pushlightuserdata(state, reinterpret_cast<void*>(isOne));
  setMember(state, metatable, kIsOne);
  lua_pushboolean(state, false);
  setMember(state, metatable, "__metatable");
  lua_pop(state, 1);
}

void pushMethods(lua_State* state, const char* type) {
  luaL_getmetatable(state, type);
  lua_pushstring(state, kMethods);
  lua_rawget(state, -2);
  lua_remove(state, -2);
}

}  // namespace script
