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

// Runs the program's Lua scripts, with those standard libraries that can do no harm. Script files are only read from
// the given folders. Files that begin with the mark of setKey() are decrypted first. An error in a script ends the
// call, and the log has a line about it. The same happens if a call runs for more than two seconds, is nested too
// deeply, or uses more than 64 MB.
//   Script script;
//   script.setFolders({downloaded, shipped});
//   script.run("main.lua");
//   script.call("enterMatch", {text});
// values.h makes C++ functions available to scripts.
class Script : public Object {
 public:
  using Argument = std::variant<double, std::string>;

  Script();
  ~Script() override;
  Script(const Script&) = delete;

  // Full paths, searched in this order.
  void setFolders(std::vector<std::string> folders) { folders_ = std::move(folders); }
  void setKey(std::string key, std::string sign);
  bool run(std::string_view file);
  bool has(const char* function) const;  // whether there is a global function of this name
  // Returns the result as a whole number, or 0 if it is not a number. Empty if the function does not exist or has
  // failed.
  std::optional<int> call(const char* function, std::initializer_list<Argument> arguments = {});
  // Calls the function on Lua's stack, with the arguments above it. The results stay on the stack. Returns false if it
  // failed.
  bool callTop(int arguments, int results);

  lua_State* state() const { return state_; }
  static Script& of(lua_State* state);                             // returns the Script to which this Lua state belongs
  void onFault(Call<> handler) { onFault_ = std::move(handler); }  // called after each error

 private:
  void report();  // the error on top of Lua's stack
  static void watch(lua_State* state, lua_Debug* event);
  static void* allocate(void* script, void* block, size_t before, size_t after);
  bool load(std::string_view file);  // leaves the function on Lua's stack, or a text that says what is wrong
  static int require(lua_State* state);

  lua_State* state_;
  std::vector<std::string> folders_;
  std::string key_, sign_;
  int depth_ = 0;                // number of nested calls
  const char* stack_ = nullptr;  // position on the program's stack at the outermost call
  double begun_ = 0;             // when the outermost call began, in seconds
  double started_ = 0;           // the same in processor time, to which the limit applies
  void* (*library_)(void* store, void* block, size_t before, size_t after);  // Lua's own function for memory
  void* store_ = nullptr;
  ptrdiff_t held_ = 0;  // bytes that Lua uses
  Call<> onFault_;
};

// A function that a script has passed to C++, to be called later.
class ScriptFunction : public Object {
 public:
  ScriptFunction(lua_State* state, int index);
  ~ScriptFunction() override;
  void operator()() const;

 private:
  Weak<Script> script_;
  int reference_;
};
