#include "engine/script/script.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/mainthread.h"
#include "engine/script/values.h"

namespace {

class Scripts : public testing::Test {
 protected:
  Scripts() {
    folder_ = std::filesystem::temp_directory_path() / ("scripts-" + std::to_string(getpid()));
    files::makeFolder(folder_);
    files::addSearchPathFirst(folder_);
    setLogSink([this](LogLevel level, const std::string& line) {
      if (level == LogLevel::Warn) warnings_ += line;
    });
  }
  ~Scripts() override {
    setLogSink({});
    auto paths = files::searchPaths();
    std::erase(paths, folder_);
    files::setSearchPaths(paths);
    files::removeTree(folder_);
  }
  bool run(const std::string& text) {
    put("main.lua", text);
    return script_->run("main.lua");
  }
  void put(const std::string& name, std::string_view text) {
    files::writePath(folder_ + "/" + name, text);
    files::forgetFound();
  }
  const Ref<Script> script_ = make<Script>();
  std::string folder_, warnings_;
};

std::string bytes(std::string_view hex) {
  std::string result;
  for (size_t i = 0; i + 1 < hex.size(); i += 2)
    result += static_cast<char>(std::stoi(std::string(hex.substr(i, 2)), nullptr, 16));
  return result;
}

TEST_F(Scripts, AreDecryptedWhenTheyCarryTheSign) {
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
  for (const size_t cut : {5u, 6u, 13u}) {
    put("main.lua", std::string_view(packed).substr(0, cut));
    EXPECT_FALSE(script_->run("main.lua"));
  }
}

TEST_F(Scripts, FaultsEndOnlyTheCall) {
  EXPECT_FALSE(run("this is no script"));
  EXPECT_FALSE(script_->run("nowhere.lua"));
  ASSERT_TRUE(run("function bad() local none; return none.field end  function good() return 7 end"));
  warnings_.clear();
  EXPECT_EQ(script_->call("bad"), std::nullopt);
  EXPECT_NE(warnings_.find("main.lua:1"), std::string::npos) << warnings_;
  EXPECT_EQ(script_->call("unknown"), std::nullopt);
  EXPECT_EQ(script_->call("good"), 7);
  EXPECT_EQ(lua_gettop(script_->state()), 0);
}

TEST_F(Scripts, ReachNeitherFilesNorPrograms) {
  ASSERT_TRUE(
      run("function count() local n = 0"
          "  for _, thing in ipairs({io or 0, package or 0, debug or 0, ffi or 0, loadstring or 0, dofile or 0,"
          "                          os.execute or 0, os.remove or 0}) do if thing ~= 0 then n = n + 1 end end"
          "  return n end"));
  EXPECT_EQ(script_->call("count"), 0);
  put("code.lua", "\x1bLJ\x02");
  EXPECT_FALSE(script_->run("code.lua"));
}

TEST_F(Scripts, RequireFindsScriptsOnceThroughTheSearchPaths) {
  files::makeFolder(folder_ + "/part");
  put("part/one.lua", "runs = (runs or 0) + 1  return {value = 5}");
  ASSERT_TRUE(run("function sum() return require('part.one').value + require('part.one').value + runs end"))
      << warnings_;
  EXPECT_EQ(script_->call("sum"), 11);
  EXPECT_FALSE(run("require('missing')"));
}

struct Bag : Object {
  int content = 0;
};
Ref<Bag> kept;

TEST_F(Scripts, UseWhatTheProgramOffers) {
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
  EXPECT_EQ(script_->call("truncated"), -2);
  EXPECT_EQ(script_->call("last"), 5);
  EXPECT_EQ(script_->call("few"), -4);
  EXPECT_EQ(script_->call("fill"), 3);
  EXPECT_EQ(script_->call("wrong"), std::nullopt);
  EXPECT_EQ(script_->call("keep"), 2);
  runWaitingOnMain();
  EXPECT_EQ(script_->call("later"), std::nullopt) << "nobody has taken the bag";
  kept = {};
}

}  // namespace
