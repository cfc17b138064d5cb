#pragma once
#include <initializer_list>
#include <optional>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "engine/base/call.h"

struct lua_Debug;
struct lua_State;

// The scripts of the program: one Lua state with the harmless libraries. Files come from its own folders alone; one
// that begins with the sign is decrypted with the key first. A fault ends the call in which it happens: the log names
// it. So does a call that runs for more than two seconds, too deep for the program's own stack, or beyond 64 MB.
//   Script script;
//   script.setFolders({downloaded, shipped});
//   script.run("main.lua");
//   script.call("enterMatch", {text});
// values.h offers C++ functions to the scripts.
class Script : public Object {
 public:
  using Argument = std::variant<double, std::string>;

  Script();
  ~Script() override;
  Script(const Script&) = delete;

  void setFolders(std::vector<std::string> folders) { folders_ = std::move(folders); }  // full paths, in order
  void setKey(std::string key, std::string sign);
  bool run(std::string_view file);
  bool has(const char* function) const;  // a global one
  // The result as a whole number, 0 when it is none. None: there is no such function, or it failed.
  std::optional<int> call(const char* function, std::initializer_list<Argument> arguments = {});
  // The function on top of the stack, with the arguments above it. False when it failed; the results stay.
  bool callTop(int arguments, int results);

  lua_State* state() const { return state_; }
  static Script& of(lua_State* state);                             // during a call from a script
  void onFault(Call<> handler) { onFault_ = std::move(handler); }  // after each one

 private:
  void report();  // the fault on top of the stack
  static void watch(lua_State* state, lua_Debug* event);
  static void* allocate(void* script, void* block, size_t before, size_t after);
  bool load(std::string_view file);  // leaves it on the stack as a function, or a text that says what is wrong
  static int require(lua_State* state);

  lua_State* state_;
  std::vector<std::string> folders_;
  std::string key_, sign_;
  int depth_ = 0;                // of calls within calls
  const char* stack_ = nullptr;  // where the outermost one has found the program's stack
  double begun_ = 0;             // seconds
  double started_ = 0;           // seconds of the processor's time, which alone count
  void* (*library_)(void* store, void* block, size_t before, size_t after);  // whose memory it is
  void* store_ = nullptr;
  ptrdiff_t held_ = 0;  // bytes
  Call<> onFault_;
};

// A function that a script has handed over, to be called later.
class ScriptFunction : public Object {
 public:
  ScriptFunction(lua_State* state, int index);
  ~ScriptFunction() override;
  void operator()() const;

 private:
  Weak<Script> script_;
  int reference_;
};
