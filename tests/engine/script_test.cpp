/*
 * Writes small Lua scripts into a temporary folder, runs them and checks what the host allows them
 * and how it reports their faults. run() replaces main.lua and executes it, and call() then calls
 * a global function of the script, giving no value if that fails. Warnings from the log are
 * gathered in warnings_, where the tests look for the reason of a failure. Later tests offer C++
 * functions and types to Lua and check who owns the objects. There runWaitingOnMain() must run
 * before an object that the program has given up is expected to be gone.
 */
#include "engine/script/script.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/mainthread.h"
#include "engine/script/scenes.h"
#include "engine/script/values.h"

namespace {

class Scripts : public testing::Test {
 protected:
  Scripts() {
    // The process number keeps test processes that run at the same time out of each other's
    // folder.
    folder_ = std::filesystem::temp_directory_path() / ("scripts-" + std::to_string(getpid()));
    files::makeFolder(folder_);
    script_->setFolders({folder_});
    setLogSink([this](LogLevel level, const std::string& line) {
      if (level == LogLevel::Warn) warnings_ += line;
    });
  }
  ~Scripts() override {
    // The sink writes to warnings_, which is destroyed before script_ because it is declared after
    // it. A sink left in place could be called with a dead string.
    setLogSink({});
    files::removeTree(folder_);
  }
  bool run(const std::string& text) {
    put("main.lua", text);
    return script_->run("main.lua");
  }
  void put(const std::string& name, std::string_view text) { files::writePath(folder_ + "/" + name, text); }
  const Ref<Script> script_ = make<Script>();
  std::string folder_, warnings_;
};

std::string bytes(std::string_view hex) {
  std::string result;
  // Comparing i + 1 with the size, rather than i with size - 1, keeps empty text from wrapping
  // around to a huge number. Without its partner a last odd digit is ignored.
  for (size_t i = 0; i + 1 < hex.size(); i += 2)
    result += static_cast<char>(std::stoi(std::string(hex.substr(i, 2)), nullptr, 16));
  return result;
}

TEST_F(Scripts, ScriptsThatBeginWithTheSignatureAreDecrypted) {
  const std::string packed = "XXTEA" + bytes(
                                           "2eeadf48d8fed55d17fef41c83e0bc2335b96b964cda3754"
                                           "8f08fecc817a88233e2e72b279a2f9766f3021a6");
  put("main.lua", packed);
  script_->setKey("seven77", "XXTEA");
  ASSERT_TRUE(script_->run("main.lua")) << warnings_;
  EXPECT_EQ(script_->call("answer", {4.0, "2"}), 42);

  script_->setKey("another", "XXTEA");
  EXPECT_FALSE(script_->run("main.lua"));
  EXPECT_NE(warnings_.find("main.lua: it cannot be decrypted"), std::string::npos) << warnings_;
  // Five bytes are the signature alone and six leave a single byte after it. Thirteen leave eight,
  // which are two whole 32-bit words, the least that XXTEA works on, so there the length does not
  // give the damage away.
  for (const size_t cut : {5u, 6u, 13u}) {
    put("main.lua", std::string_view(packed).substr(0, cut));
    EXPECT_FALSE(script_->run("main.lua"));
  }
}

TEST_F(Scripts, AnErrorInAScriptEndsOnlyTheCall) {
  EXPECT_FALSE(run("this is no script"));
  EXPECT_FALSE(script_->run("nowhere.lua"));
  ASSERT_TRUE(run("function bad() local none; return none.field end  function good() return 7 end"));
  warnings_.clear();
  EXPECT_EQ(script_->call("bad"), std::nullopt);
  EXPECT_NE(warnings_.find("main.lua:1"), std::string::npos) << warnings_;
  EXPECT_EQ(script_->call("unknown"), std::nullopt);
  EXPECT_EQ(script_->call("good"), 7);
  // Failed calls must clean up as well, or their leftovers would pile up on the Lua stack.
  EXPECT_EQ(lua_gettop(script_->state()), 0);
}

TEST_F(Scripts, ScriptsThatNeedTooMuchTimeOrMemoryAreStopped) {
  // The pcall and xpcall cases catch the error and go on, so stopping them once is not enough. The
  // repeated 20 MB strings become garbage at once and must run out of time, while a single one of
  // 100 MB must run out of memory. A plain recursion fills Lua's own stack, but gsub and sort call
  // back through C and use the C stack, which needs a limit of its own.
  const struct {
    const char *call, *fault;
  } cases[] = {{"while true do end", "too long"},
               {"while true do pcall(function() while true do end end) end", "too long"},
               {"coroutine.wrap(function() while true do end end)()", "too long"},
               {"local function f() while true do end end  xpcall(f, f)", "too long"},
               {"while true do local text = ('ab'):rep(10000000) end", "too long"},
               {"local all = {}  while true do all[#all + 1] = {} end", "not enough memory"},
               {"return ('a'):rep(100000000)", "not enough memory"},
               {"local function f() f() end  f()", "stack overflow"},
               {"local function f() return (('a'):gsub('a', f)) end  f()", "too deep"},
               {"local function f() table.sort({1, 2}, f) end  f()", "too deep"}};
  for (const auto& [call, fault] : cases) {
    SCOPED_TRACE(call);
    warnings_.clear();
    EXPECT_FALSE(run(call));
    EXPECT_NE(warnings_.find(fault), std::string::npos) << warnings_;
    // The same Script has to work again after being stopped, so time and memory used by the last
    // script must not count against this one.
    EXPECT_TRUE(run("local sum = 0  for i = 1, 1000000 do sum = sum + i end")) << warnings_;
  }
}

TEST_F(Scripts, ScriptsCanHandleTheirOwnErrors) {
  EXPECT_TRUE(
      run("local function sum(a, b) return a + b, 'more' end\n"
          "local good, result, more = xpcall(sum, error, 2, 3)  assert(good and result == 5 and more == 'more')\n"
          "local bad, told = xpcall(sum, function(fault) return 'told: ' .. fault end, 2)\n"
          "assert(not bad and told:find('^told: .*main.lua:1'))\n"
          "assert(not xpcall(sum, error))"))
      << warnings_;
}

TEST_F(Scripts, ScriptsCanAccessNeitherFilesNorPrograms) {
  // ipairs stops at the first nil, so "or 0" fills the gaps and lets the loop reach the whole
  // list.
  ASSERT_TRUE(
      run("function count() local n = 0"
          "  for _, thing in ipairs({io or 0, package or 0, debug or 0, ffi or 0, loadstring or 0, dofile or 0,"
          "                          os.execute or 0, os.remove or 0}) do if thing ~= 0 then n = n + 1 end end"
          "  return n end"));
  EXPECT_EQ(script_->call("count"), 0);
  put("code.lua", "\x1bLJ\x02");
  EXPECT_FALSE(script_->run("code.lua"));
}

TEST_F(Scripts, RequireRunsAScriptOnlyOnce) {
  files::makeFolder(folder_ + "/part");
  put("part/one.lua", "runs = (runs or 0) + 1  return {value = 5}");
  ASSERT_TRUE(run("function sum() return require('part.one').value + require('part.one').value + runs end"))
      << warnings_;
  // 5 + 5 + 1 run make 11; a second run of the file would give 12.
  EXPECT_EQ(script_->call("sum"), 11);
  EXPECT_FALSE(run("require('missing')"));
  put("circle.lua", "require 'circle'");
  EXPECT_FALSE(run("require 'circle'"));
  EXPECT_NE(warnings_.find("circle requires itself"), std::string::npos) << warnings_;
}

TEST_F(Scripts, RequireStaysInTheScriptFolders) {
  files::makeFolder(folder_ + "/in");
  put("outside.lua", "return 1");
  script_->setFolders({folder_ + "/in"});
  // An absolute path, a parent folder and a detour through a folder that does not exist all lead
  // to a file that is really there, so the refusal comes from its place and not from its absence.
  for (const std::string& name : {folder_ + "/outside", std::string("../outside"), std::string("x/../../outside")}) {
    put("in/main.lua", "require '" + name + "'");
    warnings_.clear();
    EXPECT_FALSE(script_->run("main.lua")) << name;
    EXPECT_NE(warnings_.find("outside.lua: there is no such script"), std::string::npos) << warnings_;
  }
}

struct Bag : Object {
  int content = 0;
};
// Global because the offered lambdas are turned into plain function pointers by the leading + and
// so cannot capture anything. The tests that fill it also empty it again.
Ref<Bag> kept;

TEST_F(Scripts, ScriptsCanCallFunctionsAndMethodsOfTheProgram) {
  lua_State* state = script_->state();
  script::Type<Object>(state, "Object", "");
  script::Type<Bag>(state, "Bag")
      .offer(
          "put", +[](Bag& bag, int count) { bag.content += count; })
      .offer(
          "content", +[](Bag& bag) { return bag.content; });
  script::offer(
      state, "keptBag", +[] { return kept; });
  script::offer(
      state, "newBag", +[] { return make<Bag>(); });
  script::offer(
      state, "difference", +[](int a, int b) { return a - b; });
  script::offer(
      state, "numbers", +[] {
        Json::Value list;
        list[2] = "third";
        return list;
      });
  ASSERT_TRUE(
      run("function later() return bag:content() end\n"
          "function truncated() return difference(-2.9, 0) end\n"
          "function last() return difference(100, 9, 4) end\n"
          "function few() return difference(4) end\n"
          "function third() return numbers()[3] == 'third' and #numbers() end\n"
          "function fill() keptBag():put(3)  keptBag():put()  return keptBag():content() end\n"
          "function wrong() return keptBag().content(numbers()) end\n"
          "function keep() bag = newBag()  bag:put(2)  return bag:content() end"))
      << warnings_;
  kept = make<Bag>();
  // Numbers are cut towards zero, so -2.9 becomes -2. Arguments are matched from the end: of 100,
  // 9, 4 the last two count, and a lone 4 becomes b while a is 0. In fill() the missing count adds
  // 0.
  EXPECT_EQ(script_->call("truncated"), -2);
  EXPECT_EQ(script_->call("last"), 5);
  EXPECT_EQ(script_->call("few"), -4);
  EXPECT_EQ(script_->call("fill"), 3);
  EXPECT_EQ(script_->call("wrong"), std::nullopt);
  EXPECT_EQ(script_->call("keep"), 2);
  // The bag from newBag() has no owner in C++ and lives until this call. The script's global still
  // refers to it afterwards, and using it must fail as an error instead of reaching freed memory.
  runWaitingOnMain();
  EXPECT_EQ(script_->call("later"), std::nullopt) << "the program has kept no reference to the bag";
  kept = {};
}

TEST_F(Scripts, ScriptsCannotNestNodesTooDeeply) {
  lua_State* state = script_->state();
  script::Type<Object>(state, "Object", "");
  script::offerScenes(state);
  script::offer(
      state, "levels", +[](Node* node) {
        // Counts the steps up to the root, so a root and a null node both give 0.
        int count = 0;
        while (node && (node = node->parent())) ++count;
        return count;
      });
  // The first loop grows a tree downwards. The second puts the finished tree under a new parent
  // each time, where the parent's own depth stays small, so the limit must also count the levels
  // below the added node.
  EXPECT_TRUE(
      run("local function new() return newScene():text('', 0, 0, 10) end\n"
          "local down = new()  for i = 1, 1000 do down = down:text('', 0, 0, 10) end\n"
          "local foot = new()  local up = foot\n"
          "for i = 1, 1000 do local more = new()  more:add(up, 0, 0, 0)  up = more end\n"
          "assert(levels(down) > 100 and levels(down) <= 200 and levels(foot) > 100 and levels(foot) <= 200)"))
      << warnings_;
  runWaitingOnMain();
}

struct Sack : Bag {};
struct Stone : Object {};

TEST_F(Scripts, ScriptsCanNeitherFreeAnObjectNorUseItAsAnotherType) {
  lua_State* state = script_->state();
  script::Type<Object>(state, "Object", "");
  script::Type<Bag>(state, "Bag")
      .offer(
          "content", +[](Bag& bag) { return bag.content; });
  // Naming Bag as the base lets a Sack use content() too.
  script::Type<Sack>(state, "Sack", "Bag")
      .offer(
          "tied", +[](Sack&) { return true; });
  script::Type<Stone>(state, "Stone");
  script::offer(
      state, "keptBag", +[] { return kept; });
  // The object is a Sack, but scripts receive it as a Bag, the type that keptBag() returns. A cast
  // must therefore go by the real type: down to Sack and up to Object it works, to the unrelated
  // Stone it does not.
  kept = make<Sack>();
  kept->content = 7;
  for (const char* holds : {
           "tolua.cast(bag, 'Sack'):tied() and tolua.cast(bag, 'Sack'):content() == 7",
           "tolua.cast(tolua.cast(bag, 'Object'), 'Bag'):content() == 7",
           "tolua.type(bag) == 'Bag' and tolua.type({}) == 'table' and not tolua.isnull(bag)",
           "not tolua.cast(bag, 'Stone') and not tolua.cast(bag, 'tolua_gc') and not tolua.cast(bag, 'const Bag')",
           "not newproxy and not tolua.cast({['.c_instance'] = bag}, 'Bag') and not tolua.cast(7, 'Bag')",
           "not tolua.releaseownership and not tolua.takeownership and not tolua.setpeer and not tolua.inherit",
           "not getmetatable(bag) and not bag['.collector'] and not bag.__gc and not bag.tolua_ubox",
           "not Bag['.collector'] and not Bag.__gc and not getmetatable(Bag).__gc",
           "not pcall(Sack.tied, tolua.cast(bag, 'Stone')) and not pcall(Bag.content, {})",
           "(function() bag.mine = 3  return bag.mine == 3 and bag:content() == 7 end)()",
           // An object that the garbage collector has taken, found once more through a weak table.
           "(function() local weak = setmetatable({}, {__mode = 'k'})  weak[keptBag()] = 1  collectgarbage()"
           "  local gone = next(weak)  return gone and tolua.isnull(gone) and not pcall(gone.content, gone) end)()",
       })
    EXPECT_TRUE(run(std::string("local bag = keptBag()  assert(") + holds + ")")) << holds << warnings_;
  runWaitingOnMain();
  kept = {};
}

}  // namespace
