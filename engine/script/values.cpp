#include "engine/script/values.h"

#include "engine/base/mainthread.h"

namespace script {
namespace {

using Held = Weak<Object>;

int collect(lua_State* state) {
  delete static_cast<Held*>(tolua_tousertype(state, 1, nullptr));
  return 0;
}

}  // namespace

Object* objectAt(lua_State* state, int index) {
  tolua_Error fault;
  if (index <= 0 || !lua_isuserdata(state, index) || !tolua_isusertype(state, index, "Object", 0, &fault))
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

void openType(lua_State* state, const char* name, const char* base) {
  tolua_usertype(state, name);
  tolua_beginmodule(state, nullptr);
  tolua_cclass(state, name, name, base, collect);
  tolua_endmodule(state);
}

}  // namespace script
