/*
 * Tests how settings, accounts, servers and secrets survive a restart, a disk that fails and a
 * storage that refuses them. The LocalSettings tests work in a temporary folder with a Vault as
 * the secret store, and restarted() imitates a new start of the game. Some tests first write
 * settings in an older form and then check what ConfigInfo makes of them. Base64 and the text
 * tables are covered at the end.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "Base/ConfigInfo.h"
#include "Base/StringHelp.h"
#include "Util/Phone/FunctionUtil.h"
#include "engine/base/files.h"
#include "engine/base/settings.h"
#include "tests/support/fulldisk.h"
#include "tests/support/killed.h"

namespace {

// Keeps secrets in memory. While "refuses" is true, set() fails and leaves the old value; get()
// returns "" for an unknown key.
struct Vault : secrets::Store {
  std::string get(const std::string& key) override { return kept[key]; }
  bool set(const std::string& key, const std::string& value) override {
    if (!refuses) kept[key] = value;
    return !refuses;
  }
  void remove(const std::string& key) override { kept.erase(key); }
  std::map<std::string, std::string> kept;
  bool refuses = false;
};

class LocalSettings : public testing::Test {
 protected:
  void SetUp() override {
    folder = std::filesystem::temp_directory_path() / ("settings-" + std::to_string(getpid()));
    files::makeFolder(folder);
    before = files::writableDirectory();
    files::setWritableDirectory(folder);
    secrets::setStore(&vault);
    settings::reload();
  }
  // Puts the directory and the store back before the reload, so that it does not read the test's
  // folder. The vault is part of the fixture and must not stay registered after it.
  void TearDown() override {
    files::setWritableDirectory(before);
    files::removeTree(folder);
    secrets::setStore(nullptr);
    settings::reload();
  }
  // A new ConfigInfo after the reload has to get its values from the stored settings and the
  // vault, not from an earlier object's memory.
  Ref<ConfigInfo> restarted() {
    settings::reload();
    secrets::setStore(&vault);  // drops the secrets that were only in memory
    return make<ConfigInfo>();
  }
  std::string folder, before;
  Vault vault;
};

Ref<UserAccountInfo> account(const std::string& name, const std::string& password) {
  auto a = make<UserAccountInfo>();
  a->setName(name);
  a->setPassword(password);
  return a;
}

TEST_F(LocalSettings, AHalfWrittenFileIsDeletedAtTheNextStart) {
  const std::string left = folder + "/settings.json.4711.new";
  files::writePath(left, "{");
  restarted();
  EXPECT_FALSE(files::isFile(left));
}

TEST_F(LocalSettings, SettingsThatCannotBeReadAreNotOverwritten) {
  settings::setText("account", "顾教练");
  settings::setInt("sound", 1);
  settings::flush();
  {
    // While "disk" exists, the file cannot be read, so the account looks empty. The flush after
    // the block must add the new 2 to the stored file and leave the account in it.
    const NoFiles disk;
    settings::reload();
    EXPECT_EQ(settings::getText("account"), "");
    settings::setInt("sound", 2);
  }
  settings::flush();
  settings::reload();
  EXPECT_EQ(settings::getText("account"), "顾教练");
  EXPECT_EQ(settings::getInt("sound"), 2);
}

TEST_F(LocalSettings, ThePlayTimeIsSavedWithoutWaitingForTheDisk) {
  FunctionUtil& play = *FunctionUtil::getInstance();
  EXPECT_EQ(play.getLoginCumulativeTime(), 0);
  if (mayWatch()) EXPECT_FALSE(waitsForDisk([&] { play.setLoginCumulativeTime(7); }));
  // This is more than 32 bits can hold, so a narrower type on the way would change it.
  play.setLoginFinishTime(5000000000LL);
  play.setLoginCumulativeTime(8);
  settings::reload();
  EXPECT_EQ(play.getLoginCumulativeTime(), 8);
  EXPECT_EQ(play.getLoginFinishTime(), 5000000000LL);
  {
    const NoFiles disk;
    play.setLoginCumulativeTime(9);
    settings::flush();
  }
  settings::flush();
  settings::reload();
  EXPECT_EQ(play.getLoginCumulativeTime(), 9) << "a value that could not be written is written the next time";
}

TEST_F(LocalSettings, TheLastThreeServersAreRemembered) {
  auto config = make<ConfigInfo>();
  EXPECT_EQ(config->getLatestServerId(), 0);
  config->saveLatestServerInfo(1, "一区", "http://a/");
  config->saveLatestServerInfo(2, "二_区", "http://b/");
  config->saveLatestServerInfo(3, "三区", "http://c/");
  // Server 1 is already known and moves to the end, giving 2, 3, 1; server 4 then pushes out 2,
  // the oldest, which leaves 3, 1, 4.
  config->saveLatestServerInfo(1, "一区", "http://a/");
  config->saveLatestServerInfo(4, "四区", "http://d/");
  EXPECT_EQ(settings::getText("serverInfo"), "3_三区_http://c/_0|1_一区_http://a/_0|4_四区_http://d/_0");
  EXPECT_EQ(restarted()->getLatestServerInfo().size(), 3u);
  // The list is now 1, 4, 2, but the entry of 2 has one separator too many and is lost at the
  // restart. Its name still comes back whole, so that does not depend on the list.
  config->saveLatestServerInfo(2, "二_区", "http://b/");
  config = restarted();
  EXPECT_EQ(config->getLatestServerInfo().size(), 2u) << "a name with the separator in it cannot be read back";
  EXPECT_EQ(config->getLatestServerName(), "二_区");
}

TEST_F(LocalSettings, ClubsAndFlagsAreStoredForEachAccountAndServer) {
  auto config = make<ConfigInfo>();
  config->setUid(7);
  auto club = make<UserServerInfoVo>();
  // The bar comes back as a space, while the underscores are kept.
  club->setTeamName("北_岸_|队");
  club->setVipLevel(3);
  config->setUserServerInfo({club, club});
  ASSERT_EQ(config->getUserServerInfo().size(), 2u);
  EXPECT_EQ(config->getUserServerInfo()[0]->getTeamName(), "北_岸_ 队");
  EXPECT_EQ(config->getUserServerInfo()[1]->getVipLevel(), 3);
  EXPECT_EQ(config->getNewsCenterShowStatus(), 1);
  config->setNewsCenterShowStatus(0);
  EXPECT_EQ(config->getNewsCenterShowStatus(), 0);
  config->setUid(8);
  EXPECT_EQ(config->getNewsCenterShowStatus(), 1);
  EXPECT_EQ(config->getHelperStatus("any"), 1);
  config->setHelperStatus("any", 0);
  config->setHomeEffect(2);
  EXPECT_EQ(make<ConfigInfo>()->getHelperStatus("any"), 0);
  EXPECT_EQ(make<ConfigInfo>()->getHomeEffect(), 2);
  config->saveUidAndTokenToFile(9, "");
  EXPECT_TRUE(config->getUserServerInfo().empty());
}

TEST_F(LocalSettings, TokensAndPasswordsAreNeverInTheSettingsFile) {
  settings::setText("token", "old-token");
  // The older form has the token, the encoded password and the account name as separate settings;
  // the first start must make a list with one account out of them.
  settings::setText("password", ConfigInfo::encodeData("old"));
  settings::setText("account", "me@x.cn");
  settings::flush();
  auto config = restarted();
  EXPECT_EQ(config->getToken(), "old-token");
  ASSERT_EQ(config->getAllAccountInfo().size(), 1u);
  EXPECT_EQ(config->getLatestAccountInfo()->getPassword(), "old");
  EXPECT_EQ(settings::getText("state"), "false");
  const auto hides = [&](std::initializer_list<const char*> secrets) {
    const std::string open = *files::readPath(folder + "/settings.json");
    for (const char* hidden : secrets) EXPECT_EQ(open.find(hidden), std::string::npos) << hidden;
  };
  hides({"old-token", "b2xk"});  // from the first start on

  config->saveUidAndTokenToFile(5, "new-token");
  config->savePasswordToFile(ConfigInfo::encodeData("new"));
  config->addAccountInfo(account("a-b@x.cn", "secret"));
  hides({"old-token", "new-token", "b2xk", "bmV3", "secret", "c2VjcmV0"});
  config = restarted();
  EXPECT_EQ(config->getToken(), "new-token");
  EXPECT_EQ(config->getPassword(), "bmV3");
  EXPECT_EQ(config->getLatestAccountInfo()->getName(), "a-b@x.cn");
  EXPECT_EQ(config->getLatestAccountInfo()->getPassword(), "secret");
}

TEST_F(LocalSettings, OldSecretsStayInTheFileUntilTheProtectedStorageAcceptsThem) {
  settings::setText("token", "old-token");
  settings::setText("password", "b2xk");
  settings::setText("AccountList", "named-cHc=|");
  settings::flush();
  // Each state lasts for two starts. The second refusal shows that the first one lost nothing, and
  // the second acceptance that the values can be read when they are no longer in the file.
  for (const bool refuses : {true, true, false, false}) {
    vault.refuses = refuses;
    const auto config = restarted();
    EXPECT_EQ(config->getToken(), "old-token");
    EXPECT_EQ(config->getPassword(), "b2xk");
    EXPECT_EQ(config->getLatestAccountInfo()->getPassword(), "pw");
    const std::string open = *files::readPath(folder + "/settings.json");
    for (const char* secret : {"old-token", "b2xk", "cHc="})
      EXPECT_EQ(open.find(secret) != std::string::npos, refuses) << secret;
  }
}

TEST_F(LocalSettings, FiveAccountsAreRememberedNewestFirst) {
  // The entries are a name without a password, a name with one, and a name with a hyphen of its
  // own. The last cannot be split clearly and remains as an entry with an empty name.
  settings::setText("AccountList", "plain|named-cHc=|a-b-cHc=|");  // as earlier versions wrote it
  auto config = make<ConfigInfo>();
  ASSERT_EQ(config->getAllAccountInfo().size(), 3u);
  EXPECT_EQ(config->getAllAccountInfo()[1]->getPassword(), "pw");
  EXPECT_EQ(settings::getText("AccountList").find("cHc"), std::string::npos);
  EXPECT_EQ(config->getAllAccountInfo()[2]->getName(), "");
  // Six additions leave n5 to n1; the old entries and n0 fall out. Adding n3 again moves it to the
  // front and does not make a second entry.
  for (int i = 0; i < 6; ++i) config->addAccountInfo(account("n" + std::to_string(i), "p"));
  config->addAccountInfo(account("n3", "q"));
  EXPECT_EQ(settings::getText("AccountList"), "n3|n5|n4|n2|n1|");
  EXPECT_EQ(secrets::get("account/n0"), "") << "pushed out";
  config->deleteAccountInfo(*account("n5", ""));
  EXPECT_EQ(secrets::get("account/n5"), "");
  EXPECT_EQ(restarted()->getAllAccountInfo().size(), 4u);
}

TEST(Base64, Base64EncodesAndDecodes) {
  // One, two and three bytes need two, one and no padding signs. The last case gives its length,
  // since the zero byte would otherwise end the string.
  const struct {
    std::string bytes, text;
  } cases[] = {{"", ""}, {"f", "Zg=="}, {"fo", "Zm8="}, {"foo", "Zm9v"}, {std::string("\0\xff\xfe", 3), "AP/+"}};
  for (auto& c : cases) {
    EXPECT_EQ(ConfigInfo::encodeData(c.bytes), c.text);
    EXPECT_EQ(ConfigInfo::decodeData(c.text), c.bytes);
  }
  // Decoding ends at the newline, so the second group is not added.
  EXPECT_EQ(ConfigInfo::decodeData("Zm9v\nZm9v"), "foo");
}

TEST_F(LocalSettings, TextTablesAreReadOnceUntilTheirFilesChange) {
  const auto write = [&](const std::string& text) {
    files::writePath(folder + "/t.xml",
                     "<plist><dict><key>a</key><string>" + text + "</string><key>n</key><array/></dict></plist>");
  };
  const auto paths = files::searchPaths();
  write("一");
  files::addSearchPath(folder);
  EXPECT_EQ(StringHelp::get("t.xml", "a"), "一");
  // The changed file is not seen until forgetFound() drops what was read before.
  write("二");
  EXPECT_EQ(StringHelp::get("t.xml", "a"), "一");
  files::forgetFound();
  EXPECT_EQ(StringHelp::get("t.xml", "a"), "二");
  EXPECT_EQ(StringHelp::get("t.xml", "n"), "");
  EXPECT_EQ(StringHelp::get("missing.xml", "a"), "");

  const std::string other = folder + "/other";
  files::makeFolder(other);
  files::writePath(other + "/t.xml", "<plist><dict><key>b</key><string>B</string></dict></plist>");
  files::addSearchPathFirst(other);
  EXPECT_EQ(StringHelp::get("t.xml", "b"), "B");
  EXPECT_EQ(StringHelp::get("t.xml", "a"), "二") << "the other language lacks it";

  struct : files::StandIns {
    bool has(std::string_view name) override { return name == "t.xml"; }
    std::string make(std::string_view) override { return path; }
    std::string path;
  } standIn;
  standIn.path = folder + "/standIn.xml";
  files::writePath(standIn.path,
                   "<plist><dict><key>b</key><string>-</string><key>c</key><string>C</string></dict></plist>");
  files::setStandIns(&standIn);
  EXPECT_EQ(StringHelp::get("t.xml", "b") + StringHelp::get("t.xml", "c"), "BC") << "no real table has the latter";
  files::setStandIns(nullptr);
  files::setSearchPaths(paths);
}

}  // namespace
