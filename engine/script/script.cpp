#include "engine/script/script.h"

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/script/values.h"
#include "engine/script/xxtea.h"

#include <time.h>

extern "C" {
#include <luajit.h>
#include <lualib.h>
}

namespace {

constexpr char kSelf = 0;                    // its address is the key of the Script object in Lua's registry
constexpr int kDeepest = 50;                 // levels of calls: a script may call C++ functions that call scripts again
constexpr ptrdiff_t kMostStack = 256 << 10;  // bytes; the threads of a phone's app have one megabyte each
constexpr double kMostSeconds = 2;
// Lua instructions between two checks of the time; each function call also checks it
constexpr int kOftenEnough = 100'000;
constexpr ptrdiff_t kMostMemory = 64 << 20;  // bytes

// Replaces Lua's own xpcall, which runs the handler while it still processes the error. During that time Lua does not
// call watch().
constexpr const char* kGuardedCall = R"(
  local pcall, select = pcall, select
  local function answer(handler, good, ...)
    if good then return true, ... end
    return false, (select(2, pcall(handler, ...)))
  end
  function xpcall(call, handler, ...) return answer(handler, pcall(call, ...)) end)";

double seconds(clockid_t clock) {
  timespec time{};
  clock_gettime(clock, &time);
  return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) / 1e9;
}

const char* stackPlace() { return static_cast<const char*>(__builtin_frame_address(0)); }

void open(lua_State* state, lua_CFunction library, const char* name) {
  lua_pushcfunction(state, library);
  lua_pushstring(state, name);
  lua_call(state, 1, 0);
}

void forget(lua_State* state, const char* table, std::initializer_list<const char*> names) {
  lua_getglobal(state, table);
  for (const char* name : names) {
    lua_pushnil(state);
    lua_setfield(state, -2, name);
  }
  lua_pop(state, 1);
}

std::string textAt(lua_State* state, int index) {
  size_t length = 0;
  const char* text = lua_tolstring(state, index, &length);
  return text ? std::string(text, length) : luaL_typename(state, index);
}

int print(lua_State* state) {
  std::string line = "script:";
  for (int i = 1; i <= lua_gettop(state); ++i) {
    lua_pushvalue(state, i);
    line += " " + (lua_isboolean(state, -1) ? (lua_toboolean(state, -1) ? "true" : "false") : textAt(state, -1));
    lua_pop(state, 1);
  }
  writeLog(LogLevel::Info, line);
  return 0;
}

int describe(lua_State* state) {
  const std::string message = textAt(state, 1);
  luaL_traceback(state, state, message.c_str(), 1);
  return 1;
}

}  // namespace

// Scripts are downloaded, so they get no functions that read files, start programs or run machine code.
Script::Script() : state_(luaL_newstate()) {
  luaJIT_setmode(state_, 0, LUAJIT_MODE_ENGINE | LUAJIT_MODE_OFF);  // watch() is not called in compiled code
  open(state_, luaopen_base, "");
  open(state_, luaopen_table, LUA_TABLIBNAME);
  open(state_, luaopen_string, LUA_STRLIBNAME);
  open(state_, luaopen_math, LUA_MATHLIBNAME);
  open(state_, luaopen_bit, LUA_BITLIBNAME);
  open(state_, luaopen_os, LUA_OSLIBNAME);
  forget(state_, "_G", {"dofile", "loadfile", "load", "loadstring", "newproxy"});
  forget(state_, "os", {"execute", "exit", "getenv", "remove", "rename", "setlocale", "tmpname"});
  script::openTypes(state_);
  luaL_loadstring(state_, kGuardedCall);
  lua_call(state_, 0, 0);

  lua_pushlightuserdata(state_, const_cast<char*>(&kSelf));
  lua_pushlightuserdata(state_, this);
  lua_rawset(state_, LUA_REGISTRYINDEX);
  lua_pushcfunction(state_, print);
  lua_setglobal(state_, "print");
  lua_newtable(state_);  // the files that "require" has run
  lua_pushcclosure(state_, &Script::require, 1);
  lua_setglobal(state_, "require");
  library_ = lua_getallocf(state_, &store_);
  lua_setallocf(state_, &Script::allocate, this);
}

// The memory limit only applies while a script runs, since only a script can handle the error.
void* Script::allocate(void* script, void* block, size_t before, size_t after) {
  auto& self = *static_cast<Script*>(script);
  const ptrdiff_t more = static_cast<ptrdiff_t>(after) - static_cast<ptrdiff_t>(before);
  if (more > 0 && self.depth_ > 0 && self.held_ + more > kMostMemory) return nullptr;
  void* given = self.library_(self.store_, block, before, after);
  if (given || after == 0) self.held_ += more;
  return given;
}

// Called by Lua while a script runs; ends it if it takes too long. A script may catch the error and go on, so after
// that each instruction raises it again.
void Script::watch(lua_State* state, lua_Debug* event) {
  const Script& script = of(state);
  // This clock is fifty times faster to read, so it is checked first.
  if (seconds(CLOCK_MONOTONIC) - script.begun_ >= kMostSeconds &&
      seconds(CLOCK_THREAD_CPUTIME_ID) - script.started_ >= kMostSeconds) {
    lua_sethook(state, &Script::watch, LUA_MASKCOUNT, 1);
    luaL_error(state, "it runs too long");
  } else if (event->event == LUA_HOOKCALL && std::abs(script.stack_ - stackPlace()) > kMostStack) {
    lua_getinfo(state, "f", event);
    const bool describes = lua_tocfunction(state, -1) == describe;
    lua_pop(state, 1);
    if (!describes) luaL_error(state, "its calls go too deep");
  }
}

Script::~Script() {
  lua_setallocf(state_, library_, store_);  // Lua frees its memory as a whole
  lua_close(state_);
}

Script& Script::of(lua_State* state) {
  lua_pushlightuserdata(state, const_cast<char*>(&kSelf));
  lua_rawget(state, LUA_REGISTRYINDEX);
  auto* script = static_cast<Script*>(lua_touserdata(state, -1));
  lua_pop(state, 1);
  return *script;
}

void Script::setKey(std::string key, std::string sign) {
  key_ = std::move(key);
  sign_ = std::move(sign);
}

bool Script::load(std::string_view file) {
  const auto say = [&](const char* fault) {
    const std::string line = formatted("%s: %s", std::string(file), fault);
    lua_pushlstring(state_, line.data(), line.size());
    return false;
  };
  std::optional<std::string> bytes;
  for (const std::string& folder : folders_)
    if (!bytes) bytes = files::readPath(folder + "/" + std::string(file));
  if (!bytes) return say("there is no such script");
  if (!sign_.empty() && bytes->starts_with(sign_)) {
    bytes = decryptXxtea(std::string_view(*bytes).substr(sign_.size()), key_);
    if (!bytes) return say("it cannot be decrypted");
  }
  const std::string name = "@" + std::string(file);
  return luaL_loadbufferx(state_, bytes->data(), bytes->size(), name.c_str(), "t") == 0;
}

bool Script::run(std::string_view file) {
  const int top = lua_gettop(state_);
  const bool loaded = load(file), done = loaded && callTop(0, 0);
  if (!loaded) report();
  lua_settop(state_, top);
  return done;
}

int Script::require(lua_State* state) {
  const char* name = luaL_checkstring(state, 1);
  const int loaded = lua_upvalueindex(1);
  lua_getfield(state, loaded, name);
  if (lua_touserdata(state, -1) == &kSelf) return luaL_error(state, "%s requires itself, or has failed before", name);
  if (!lua_isnil(state, -1)) return 1;
  lua_pop(state, 1);
  bool found = false;
  {
    std::string file = name;
    if (file.ends_with(".lua")) file.resize(file.size() - 4);
    for (char& sign : file)  // without dots, no name leads out of the folder
      if (sign == '.') sign = '/';
    Script& script = of(state);
    found = script.load(file + ".lua");
    if (state != script.state_) lua_xmove(script.state_, state, 1);  // a coroutine has called "require"
  }
  if (!found) return lua_error(state);
  lua_pushlightuserdata(state, const_cast<char*>(&kSelf));  // marks the file as running
  lua_setfield(state, loaded, name);
  lua_call(state, 0, 1);
  if (lua_isnil(state, -1)) {
    lua_pop(state, 1);
    lua_pushboolean(state, true);
  }
  lua_pushvalue(state, -1);
  lua_setfield(state, loaded, name);
  return 1;
}

bool Script::has(const char* function) const {
  lua_getglobal(state_, function);
  const bool found = lua_isfunction(state_, -1);
  lua_pop(state_, 1);
  return found;
}

std::optional<int> Script::call(const char* function, std::initializer_list<Argument> arguments) {
  const int top = lua_gettop(state_);
  std::optional<int> result;
  lua_getglobal(state_, function);
  if (lua_isfunction(state_, -1)) {
    for (const Argument& argument : arguments)
      if (const auto* text = std::get_if<std::string>(&argument))
        lua_pushlstring(state_, text->data(), text->size());
      else
        lua_pushnumber(state_, std::get<double>(argument));
    if (callTop(static_cast<int>(arguments.size()), 1)) result = static_cast<int>(lua_tointeger(state_, -1));
  }
  lua_settop(state_, top);
  return result;
}

bool Script::callTop(int arguments, int results) {
  const int place = lua_gettop(state_) - arguments;
  if (depth_ == kDeepest) {
    lua_settop(state_, place - 1);
    logWarn("script: too many nested calls from the game to scripts");
    return false;
  }
  lua_pushcfunction(state_, describe);
  lua_insert(state_, place);
  if (depth_++ == 0) {
    stack_ = stackPlace();
    begun_ = seconds(CLOCK_MONOTONIC);
    started_ = seconds(CLOCK_THREAD_CPUTIME_ID);
    lua_sethook(state_, &Script::watch, LUA_MASKCOUNT | LUA_MASKCALL, kOftenEnough);
  }
  const bool done = lua_pcall(state_, arguments, results, place) == 0;
  --depth_;
  lua_remove(state_, place);
  if (done) return true;
  report();
  lua_pop(state_, 1);
  if (depth_ == 0) lua_gc(state_, LUA_GCCOLLECT, 0);  // the script may have used up the memory that the next call needs
  return false;
}

void Script::report() {
  logWarn("script: %s", textAt(state_, -1));
  const Call<> handler = onFault_;
  handler();
}

ScriptFunction::ScriptFunction(lua_State* state, int index) : script_(&Script::of(state)) {
  lua_pushvalue(state, index);
  reference_ = luaL_ref(state, LUA_REGISTRYINDEX);
}

ScriptFunction::~ScriptFunction() {
  if (script_) luaL_unref(script_->state(), LUA_REGISTRYINDEX, reference_);
}

void ScriptFunction::operator()() const {
  const Ref<Script> script(script_.get());
  if (!script) return;
  lua_rawgeti(script->state(), LUA_REGISTRYINDEX, reference_);
  script->callTop(0, 0);
}
