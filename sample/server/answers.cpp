/*
 * Answers requests by calling functions of a Lua script, with JSON values converted on the way in
 * and out. Answers stored by set() take precedence and never reach Lua. The constructor starts the
 * script, then hands its "load" function the names of the answer files and collects the faults it
 * returns. The script's function table stays in slot 1 of the Lua stack for the life of the
 * object, and each call relies on finding it there.
 */
#include "sample/server/answers.h"

#include <filesystem>
#include <lua.hpp>
#include <set>

#include "engine/base/clock.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "sample/server/luajson.h"
#include "sample/server/tables.h"

namespace sample {

// Runs world/club/server.lua. The script gets the table "native", and returns the functions that call() calls by name.
class Answers::Scripts {
 public:
  // The script's return value and any error message from loading or running it land in the same
  // slot 1, so one check for a table covers all these cases. A file that cannot be read counts as
  // an empty script, which returns nil and fails the check too.
  Scripts(const std::string& world, const Reckon& reckon)
      : tables_(world + "/db/"), powers_(reckon), lua_(luaL_newstate()) {
    luaL_openlibs(lua_);
    const std::string main = files::readPath(world + "/answers/world/club/server.lua").value_or("");
    if (luaL_loadbuffer(lua_, main.data(), main.size(), "@world/club/server.lua") == 0) {
      pushNatives();
      lua_pcall(lua_, 1, 1, 0);
    }
    if (!lua_istable(lua_, 1)) fail();
  }
  ~Scripts() { lua_close(lua_); }

  // Returns null if the script did not start or the function fails. A name that the script lacks
  // fails in the same way, since calling nil is a Lua error that lua_pcall() catches.
  Json::Value call(const char* function, std::initializer_list<Json::Value> arguments = {}) {
    if (!lua_istable(lua_, 1)) return {};
    lua_getfield(lua_, 1, function);
    for (const Json::Value& argument : arguments) pushJson(lua_, argument);
    Json::Value result;
    if (lua_pcall(lua_, static_cast<int>(arguments.size()), 1, 0) == 0)
      result = toJson(lua_, -1);
    else
      fail();
    // Drops the result or the error message, so that only the function table remains for the next
    // call.
    lua_settop(lua_, 1);
    return result;
  }

  const std::string& lastFault() const { return lastFault_; }

 private:
  // Expects the error message on top of the stack and leaves it there for the caller to remove.
  void fail() {
    lastFault_ = text(toJson(lua_, -1));
    logWarn("sample server: %s", lastFault_);
  }

  static std::string argument(lua_State* lua, int index = 1) { return text(toJson(lua, index)); }
  // The 1 tells Lua that the native function returns one value, the one just pushed.
  static int give(lua_State* lua, const Json::Value& value) { return pushJson(lua, value), 1; }

  static Scripts& of(lua_State* lua) { return *static_cast<Scripts*>(lua_touserdata(lua, lua_upvalueindex(1))); }
  static int query(lua_State* lua) { return give(lua, of(lua).tables_.query(argument(lua))); }
  static int powers(lua_State* lua) { return give(lua, of(lua).powers_.of(toJson(lua, 1))); }
  static int read(lua_State* lua) {
    const auto bytes = files::readPath(argument(lua));
    return give(lua, bytes ? Json::Value(*bytes) : Json::Value());
  }
  static int write(lua_State* lua) {
    // The parent folder is made first, so a script can write into a folder that does not exist
    // yet.
    files::makeFolder(std::filesystem::path(argument(lua)).parent_path());
    return give(lua, files::writePath(argument(lua), argument(lua, 2)));
  }

  void pushNatives() {
    const luaL_Reg natives[] = {
        {"query", query},
        {"powers", powers},
        {"read", read},
        {"write", write},
        {"parse", [](lua_State* lua) { return give(lua, parseJson(argument(lua))); }},
        {"milliseconds", [](lua_State* lua) { return give(lua, Json::Int64(wallClock::milliseconds())); }},
        {"log", [](lua_State* lua) { return logInfo("sample server: %s", argument(lua)), 0; }},
        {"warn", [](lua_State* lua) { return logWarn("sample server: %s", argument(lua)), 0; }}};
    lua_newtable(lua_);
    for (const auto& [name, function] : natives) {
      // Each closure carries this pointer as its first upvalue, where of() looks for it. The
      // object must therefore stay at its address, which holding it by unique_ptr ensures.
      lua_pushlightuserdata(lua_, this);
      lua_pushcclosure(lua_, function, 1);
      lua_setfield(lua_, -2, name);
    }
  }

  Tables tables_;
  Powers powers_;
  lua_State* lua_;
  std::string lastFault_;
};

Answers::Answers(const std::string& world, const std::string& address, const std::string& clubs, const Reckon& reckon)
    : scripts_(std::make_unique<Scripts>(world, reckon)) {
  const std::string folder = world + "/answers/";
  // Taking an error code here makes a missing folder give an empty list instead of an exception.
  std::error_code missing;
  // The set sorts the names, so the script gets them in the same order however the file system
  // lists them.
  std::set<std::string> names;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(folder, missing))
    if (entry.is_regular_file()) names.insert(entry.path().native().substr(folder.size()));
  Json::Value files{Json::arrayValue};
  for (const std::string& name : names) files.append(name);
  const Json::Value faults = scripts_->call("load", {world, address, clubs, files});
  for (const Json::Value& fault : faults) {
    faults_.push_back(text(fault));
    logWarn("sample server: %s", faults_.back());
  }
  // "load" has to return a list even when it finds nothing wrong. An empty Lua table arrives as an
  // empty array and adds no fault, while null from a failed call adds the last error.
  if (!faults.isArray()) faults_.push_back(scripts_->lastFault());  // a fault of world/club itself
}

// Defined here because unique_ptr needs the complete Scripts to delete it.
Answers::~Answers() = default;

Json::Value Answers::ask(const std::string& name, const Json::Value& parameters) {
  const auto found = set_.find(name);
  return found != set_.end() ? found->second : scripts_->call("ask", {name, parameters});
}

// A failed call gives null, which asBool() reads as false.
bool Answers::has(const std::string& name) { return set_.contains(name) || scripts_->call("has", {name}).asBool(); }

void Answers::set(const std::string& name, const Json::Value& answer) {
  if (answer.isNull())
    set_.erase(name);
  else
    set_[name] = answer;
}

void Answers::choose(Account account) { scripts_->call("choose", {static_cast<int>(account)}); }
Json::Value Answers::run(const std::string& lua) { return scripts_->call("run", {lua}); }
bool Answers::hasChangedAClub(const std::string& name) { return scripts_->call("hasChanged", {name}).asBool(); }

// Also forgets the answers stored by set(), but keeps the faults found at the start.
void Answers::reset() {
  set_.clear();
  scripts_->call("reset");
}

}  // namespace sample
