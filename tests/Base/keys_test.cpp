/*
 * Loads settings files with different gaps and compares the whole log with the expected message,
 * so that an extra line or a leaked key fails the test, too. The keys are global, so the test
 * keeps a copy and puts it back at the end.
 */
#include "Base/Keys.h"

#include <gtest/gtest.h>

#include "engine/base/files.h"
#include "engine/base/log.h"

namespace {

TEST(Keys, TheLogNamesMissingOrInvalidSettingsButNoKey) {
  const Keys usual = keys();
  const std::string path = files::writableDirectory() + "settings.json";
  // The $ in an expected message stands for the path, and a null text for an absent file. The last
  // case has five signing keys, but an empty one counts as missing.
  const struct {
    const char *settings, *logged;
  } cases[] = {
      {nullptr, "the game has no keys and no addresses: $ is missing"},
      {R"({"databaseKey": "123456)", "the game has no keys and no addresses: $ is not valid JSON"},
      {R"({"databaseKey": "123456", "signingKeys": ["secret"], "updateBaseUrl": "http://a/", "cdnBaseUrl": "http://a",
           "clickReportBaseUrl": "http://a", "filingSiteUrl": "http://a", "customerServiceUrl": "http://a"})",
       "$ has no value for scriptKey, signingKeys (five are needed)"},
      {R"({"databaseKey": "123456", "scriptKey": "a", "signingKeys": ["secret", "secret", "", "secret", "secret"],
           "updateBaseUrl": "http://a/", "cdnBaseUrl": "http://a", "clickReportBaseUrl": "http://a",
           "filingSiteUrl": "http://a", "customerServiceUrl": "http://a"})",
       "$ has no value for signingKeys (five are needed)"},
  };
  for (const auto& c : cases) {
    files::removeTree(path);
    if (c.settings) files::writePath(path, c.settings);
    std::string log;
    setLogSink([&](LogLevel, const std::string& line) { log += line; });
    loadKeys(path);
    setLogSink({});
    EXPECT_EQ(log, replaceAll(c.logged, "$", path));
  }
  files::removeTree(path);
  keys() = usual;
}

}  // namespace
