#pragma once
#include <json/json.h>
#include <tolua++.h>

#include <string>
#include <tuple>
#include <type_traits>

#include "engine/script/script.h"

// Makes C++ functions available to scripts by tolua++, since the game's real scripts were written for its types:
//   script::offer(state, "getHelpStep", &getHelpStep);                    // a global: int getHelpStep()
//   script::Type<GoodsVo> goods(state, "GoodsVo", "BaseObject");          // objects that scripts use
//   script::Type<LuaHelp>(state, "LuaHelp").offer("enterMatch", &enter);  // void enter(LuaHelp& self, ...)
// Arguments can be numbers, booleans, texts, objects and functions; results also tables. A missing argument, or one of
// a wrong type, is 0, "" or null. Scripts do not keep objects alive: a new one is deleted in the next frame unless C++
// code keeps it, and isnull() is then true for it. Scripts cannot delete objects, nor use them as another type. They
// have type(object), isnull(object) and cast(object, "Type"), which gives nil for an object of another type.
namespace script {

// The name of a class in scripts, once a Type was created for it.
template <class T>
inline const char* typeName = "Object";

// ---- reading values from Lua's stack
Object* objectAt(lua_State* state, int index);
std::string textAt(lua_State* state, int index);

template <class T>
auto valueAt(lua_State* state, int index) {
  if constexpr (std::is_pointer_v<T>) {
    return as<std::remove_pointer_t<T>>(objectAt(state, index));
  } else if constexpr (std::is_same_v<T, std::string>) {
    return textAt(state, index);
  } else if constexpr (std::is_same_v<T, Ref<ScriptFunction>>) {
    return index > 0 && lua_isfunction(state, index) ? make<ScriptFunction>(state, index) : Ref<ScriptFunction>();
  } else if constexpr (std::is_same_v<T, bool>) {
    return index > 0 && lua_toboolean(state, index) != 0;
  } else {
    // 0 if the value is out of range or not a number
    const double number = index > 0 ? lua_tonumber(state, index) : 0;
    if constexpr (std::is_integral_v<T>)
      return number > -9.2e18 && number < 9.2e18 ? static_cast<T>(static_cast<long long>(number)) : T{};
    else
      return static_cast<T>(number);
  }
}

// ---- putting values on Lua's stack
void push(lua_State* state, const Json::Value& value);  // an array begins at index 1; null entries are nil
void push(lua_State* state, const Ref<Object>& object, const char* type);
inline void push(lua_State* state, bool value) { lua_pushboolean(state, value); }
inline void push(lua_State* state, const std::string& text) { lua_pushlstring(state, text.data(), text.size()); }
template <class T>
requires(std::is_arithmetic_v<T> && !std::is_same_v<T, bool>) void push(lua_State* state, T number) {
  lua_pushnumber(state, static_cast<double>(number));
}
template <class T>
void push(lua_State* state, const Ref<T>& object) {
  push(state, object, typeName<T>);
}

template <class R, class... P>
int run(lua_State* state, R (*function)(P...), int before) {
  int index = before;
  [[maybe_unused]] const auto next = [&] { return ++index; };
  const std::tuple<decltype(valueAt<std::decay_t<P>>(state, 0))...> arguments{
      valueAt<std::decay_t<P>>(state, next())...};
  if constexpr (std::is_void_v<R>) {
    std::apply(function, arguments);
    return 0;
  } else {
    push(state, std::apply(function, arguments));
    return 1;
  }
}

// If there are more arguments than parameters, the function gets the last ones.
template <class R, class... P>
int enter(lua_State* state) {
  auto* function = reinterpret_cast<R (*)(P...)>(lua_touserdata(state, lua_upvalueindex(1)));
  return run(state, function, lua_gettop(state) - static_cast<int>(sizeof...(P)));
}

template <class R, class... P>
void pushFunction(lua_State* state, R (*function)(P...)) {
  lua_pushlightuserdata(state, reinterpret_cast<void*>(function));
  lua_pushcclosure(state, &enter<R, P...>, 1);
}

template <class R, class... P>
void offer(lua_State* state, const char* name, R (*function)(P...)) {
  pushFunction(state, function);
  lua_setglobal(state, name);
}

void openTypes(lua_State* state);  // must be called once, before the first type is created
void openType(lua_State* state, const char* name, const char* base, bool (*isOne)(Object*));
void pushMethods(lua_State* state, const char* type);  // puts the table of the type's methods on the stack

template <class T>
class Type {
 public:
  Type(lua_State* state, const char* name, const char* base = "Object") : state_(state), name_(name) {
    typeName<T> = name;
    openType(state, name, base, [](Object* object) { return as<T>(object) != nullptr; });
  }

  // Adds a method, called as object:name(...). An object of another type raises an error in the script.
  template <class R, class... P>
  Type& offer(const char* name, R (*method)(T&, P...)) {
    return put(name, reinterpret_cast<void*>(method), &call<R, P...>);
  }
  // Adds a function without an object, called as Class:name(...).
  template <class R>
  Type& offerStatic(const char* name, R (*function)()) {
    return put(name, reinterpret_cast<void*>(function), &enter<R>);
  }

 private:
  template <class R, class... P>
  static int call(lua_State* state) {
    auto* method = reinterpret_cast<R (*)(T&, P...)>(lua_touserdata(state, lua_upvalueindex(1)));
    const Ref<T> self(valueAt<T*>(state, 1));
    if (!self) return luaL_error(state, "this is no %s", typeName<T>);
    int index = 1;
    // 0: the argument was left out
    [[maybe_unused]] const auto next = [&] { return index < lua_gettop(state) ? ++index : 0; };
    const std::tuple<T&, decltype(valueAt<std::decay_t<P>>(state, 0))...> arguments{
        *self, valueAt<std::decay_t<P>>(state, next())...};
    if constexpr (std::is_void_v<R>) {
      std::apply(method, arguments);
      return 0;
    } else {
      push(state, std::apply(method, arguments));
      return 1;
    }
  }
  Type& put(const char* name, void* function, lua_CFunction enter) {
    pushMethods(state_, name_);
    lua_pushstring(state_, name);
    lua_pushlightuserdata(state_, function);
    lua_pushcclosure(state_, enter, 1);
    lua_rawset(state_, -3);
    lua_pop(state_, 1);
    return *this;
  }

  lua_State* state_;
  const char* name_;
};

}  // namespace script
