// Packages that are downloaded after the installation. Whatever happens to them, the game keeps what it had.
#include "Model/Start/Update/Packages.h"

#include <filesystem>

#include "Data/NewDatabases.h"
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"
#include "engine/base/files.h"
#include "engine/base/settings.h"
#include "tests/Scenes/Start/Login/road.h"
#include "tests/support/fulldisk.h"
#include "tests/support/killed.h"
#include "tests/support/zipped.h"

namespace {

using Trouble = TestNet::Trouble;

// The address of a package is its place followed by the version from the service. The setting
// holds the installed version, and one file stands for the contents when a test compares them.
struct Kind {
  const char* service;  // reports the newest version
  const char* place;
  const char* setting;
  const char* file;  // a file of the package
};
// Each kind has a setting of its own, so one can be out of date while the other is current.
constexpr Kind kData{"getResourceVer", "kq/db/android/", "current-version-code", "cache.db"};
constexpr Kind kScripts{"getEngineVer", "app/kq/lua/android/", "current-engine-version-code", "Script/main.lua"};

class Updates : public Road {
 protected:
  // Makes the installed version older than the one that the service offers.
  void age(const Kind& kind) {
    settings::setText(kind.setting, "00000");
    // The setting has to be on the disk at once, because tests start the game again right after
    // this, some of them in another process.
    settings::flush();
  }
  // The version is asked from the service, so the name follows the data of the test server. For
  // kData it is "kq/db/android/", the version and "/1.zip".
  std::string package(const Kind& kind) {
    Json::Value answer = net().answers().ask(kind.service);
    return kind.place + answer["data"]["version"].asString() + "/1.zip";
  }
  // A missing file gives "none", which keeps it apart from a file that is there but empty.
  std::string installed(const Kind& kind) {
    return files::readPath(files::writableDirectory() + kind.file).value_or("none");
  }
  // The check compares with the "00000" written by age(), so it says something only after a call
  // of age().
  void expectNew(const Kind& kind) { EXPECT_NE(settings::getText(kind.setting), "00000"); }
  // The file itself is read, because a start in another process changes it without changing the
  // settings held here.
  std::string settingsFile() { return files::readPath(files::writableDirectory() + settings::kFile).value_or(""); }
  // Starts the game in a process of its own, and kills it as soon as "moment" returns true.
  template <class F>
  void startAndKill(F moment) {
    program().toBackground();  // this process writes nothing more
    const pid_t child = fork();
    if (child == 0) {
      restart();
      waitForLogin();
      // _exit() ends the child without the exit handlers and destructors that it has inherited
      // from the test.
      _exit(0);
    }
    // It looks about once a millisecond, 60000 times at most. A moment that never comes therefore
    // ends the wait after a minute or so and not in a hang.
    for (int tries = 0; tries < 60000 && !moment(); ++tries) usleep(1000);
    kill(child, SIGKILL);
    // After this the child is certainly gone, so the files no longer change while the test looks
    // at them.
    waitpid(child, nullptr, 0);
  }
};

// A case either disturbs the transfer through "trouble" or replaces the contents through "bytes".
// That function receives the real package, so it can spoil a part of it.
struct Wrong {
  const char* name;
  Kind kind;
  Trouble trouble;
  std::string (*bytes)(const std::string& whole) = nullptr;
  bool ends = false;         // whether the game ends; then only the next start tries again
  const char* logLine = "";  // expected in the log
};

std::string made(const std::vector<std::pair<std::string, std::string>>& entries) {
  return zipped(files::writableDirectory() + "made.zip", entries);
}

class WrongPackage : public Updates, public testing::WithParamInterface<Wrong> {};

TEST_P(WrongPackage, AnInvalidPackageChangesNothingAndIsDownloadedAgain) {
  const Wrong& wrong = GetParam();
  const Kind& kind = wrong.kind;
  toLogin();
  // Contents and name are noted while the good package is installed; everything later is compared
  // with them.
  const std::string before = installed(kind), name = package(kind);
  ASSERT_NE(before, "none");
  age(kind);
  net().trouble(name, wrong.trouble);
  if (wrong.bytes) net().serve(name, wrong.bytes(files::readPath(net().world() + "/serve/" + name).value()));
  restart();
  waitForPackages("ok");
  EXPECT_TRUE(shows("重试") || shows("network"));
  EXPECT_TRUE(logged(wrong.logLine));
  EXPECT_EQ(installed(kind), before);
  // The version has to stay old as well. If it were raised, the next start would take the refused
  // package for installed and not download it again.
  EXPECT_EQ(settings::getText(kind.setting), "00000");
  // This is where the entry "../out.txt" of ClimbsOut would end up, one level above the game's
  // folder.
  EXPECT_FALSE(files::isFile(files::writableDirectory() + "../out.txt"));

  net().trouble(name, Trouble::None);
  net().serve(name, "");
  tap("ok");
  // A game that has ended cannot try again, so another start is needed. Otherwise "ok" downloads
  // the package within the same start.
  EXPECT_EQ(stage::hasEnded(), wrong.ends);
  if (wrong.ends) restart();
  waitForLogin();
  expectNew(kind);
  EXPECT_EQ(installed(kind), before) << "the newer one is the same here";
}

INSTANTIATE_TEST_SUITE_P(All, WrongPackage,
                         testing::Values(Wrong{"NoName", kScripts, Trouble::None,
                                               [](const std::string&) {
                                                 // The last part of this entry is a mere dot, which
                                                 // names the folder and not a file in it.
                                                 return made({{"Script/", ""}, {"Script/.", "x"}});
                                               }},
                                         Wrong{"NoConnection", kData, Trouble::NoConnection, nullptr, true},
                                         Wrong{"ErrorPage", kData, Trouble::Error500, nullptr, true},
                                         Wrong{"PageOfTheNetwork", kData, Trouble::None,
                                               [](const std::string&) { return std::string("<html>"); }},
                                         Wrong{"Cut", kData, Trouble::None,
                                               [](const std::string& whole) {
                                                 // A zip archive keeps its directory at the end, so
                                                 // the first half lacks it.
                                                 return whole.substr(0, whole.size() / 2);
                                               }},
                                         Wrong{"ClimbsOut", kData, Trouble::None,
                                               [](const std::string&) {
                                                 // The first entry looks like part of the package. It
                                                 // must not be installed either, because the package
                                                 // is refused as a whole.
                                                 return made({{"cache.db", "x"}, {"../out.txt", "x"}});
                                               }},
                                         Wrong{"Bomb", kData, Trouble::None,
                                               [](const std::string&) {
                                                 // These are 20 * 1,048,576 = 20,971,520 equal bytes,
                                                 // which compress to very little: the archive is
                                                 // small and its contents are not.
                                                 return made({{"cache.db", std::string(20 << 20, 0)}});
                                               }},
                                         Wrong{"OtherDatabases", kData, Trouble::None,
                                               [](const std::string&) {
                                                 // The archive itself is valid here. It is refused
                                                 // for what it lacks, which the line in the log has
                                                 // to say.
                                                 return made({{"cache.db", std::string(5000, 'x')}});
                                               },
                                               false, "the data package has no equip.db"},
                                         Wrong{"ScriptsCut", kScripts, Trouble::NoConnection},
                                         Wrong{"OtherScripts", kScripts, Trouble::None,
                                               [](const std::string&) {
                                                 return made({{"cache.db", "x"}});
                                               },
                                               false, "is refused: it has no folder Script"}),
                         [](const auto& info) { return std::string(info.param.name); });

TEST_F(Updates, APackageInstallsOnlyItsOwnKindsOfFiles) {
  toLogin();
  const std::string data = installed(kData), script = installed(kScripts), folder = files::writableDirectory();
  const std::string whole = "script_temp_res.zip.whole/";
  // It serves the archive, starts the update and steps until the package is no longer busy, so the
  // files can be checked right after the call.
  const auto fetch = [&](const std::string& name, const Ref<PackageUpdater>& package,
                         const std::vector<std::pair<std::string, std::string>>& entries) {
    net().serve(name, made(entries));
    package->update();
    while (package->busy()) step();
  };
  // The package's own files are mixed with layouts, a font, scripts, a database and something for
  // the folder of another package. Foreign entries are left out while the others are installed, so
  // a single one does not make the package invalid.
  fetch("kq/story/story.zip", storyPackage(),
        {{"plot.txt", "x"},
         {"story01/", ""},
         {"story01/face.png", "x"},
         {"story01/home.xml", "x"},
         {"login.xml", "x"},
         {"fonts/", ""},
         {"fonts/default.ttf", "x"},
         {"HomePanel.json", "x"},
         {"main.lua", "x"},
         {"./Script/main.lua", "x"},
         {"cache.db", "x"},
         {whole, ""},
         {whole + "late.txt", "x"}});
  // This package may bring less than the story: the picture story01/face.png was installed above,
  // but bkg000.jpg is left out here.
  fetch("app/kq/update/versionInfo.zip", versionInfoPackage(),
        {{"versionInfo.xml", "x"}, {"setting.xml", "x"}, {"bkg000.jpg", "x"}});
  for (const char* brought : {"plot.txt", "story01/face.png", "versionInfo.xml"})
    EXPECT_TRUE(files::isFile(folder + brought)) << brought;
  for (const std::string foreign : {"story01/home.xml", "login.xml", "fonts/default.ttf", "HomePanel.json", "main.lua",
                                    "setting.xml", "bkg000.jpg", "script_temp_res.zip.whole/late.txt"})
    EXPECT_FALSE(files::isFile(folder + foreign)) << foreign;
  // The comparison stands inside EXPECT_TRUE so that a failure does not print two whole databases.
  EXPECT_TRUE(installed(kData) == data);
  EXPECT_TRUE(installed(kScripts) == script);
}

// In an app with one folder for downloads and resources, these files would replace the app's own.
TEST_F(Updates, APackageInstallsNeitherAddressesNorCertificates) {
  for (const Kind& kind : {kData, kScripts}) {
    launch();
    const std::string name = package(kind);
    // The files are added to the real package, so the rest of it is valid and the login can be
    // reached. Both spellings of the folder are tried, one of them with a leading "./".
    net().serve(
        name,
        zipped(files::writableDirectory() + "made.zip",
               {{"Config/", ""}, {"Config/settings.json", "{}"}, {"./config/", ""}, {"./config/certificates.pem", "x"}},
               *files::readPath(net().world() + "/serve/" + name)));
    waitForLogin();
    for (const char* brought : {"Config/settings.json", "config/certificates.pem"})
      EXPECT_FALSE(files::isFile(files::writableDirectory() + brought)) << brought;
  }
}

TEST_F(Updates, AScriptThatHangsOrCoversTheGameDoesNotBlockTheLogin) {
  // The first script never returns. The second puts a scene and a loading sign over the game; the
  // depth of 1 shows that its scene is not on top of the login.
  for (const char* bad : {"while true do end", "pushScene(newScene())  LuaHelp:getInstance():showLoading(1)"}) {
    SCOPED_TRACE(bad);
    net().serve(package(kScripts), made({{"Script/", ""}, {"Script/main.lua", bad}}));
    launch();
    waitForLogin();
    EXPECT_EQ(stage::depth(), 1);
    takeWarnings();
  }
}

TEST_F(Updates, AScriptCannotReachAServerBeforeTheLogin) {
  toLogin();
  enter();
  expectHome();
  age(kScripts);
  // The visit to the home screen has left the traces of a login, and now there is an address in
  // the settings too. Even so, the script runs before the login and must not get request 1638 out.
  settings::setText("serverUrl", "http://elsewhere/");
  settings::flush();
  net().serve(package(kScripts), made({{"Script/", ""}, {"Script/main.lua", "logCareerMatch(1, 1)"}}));
  restart();
  waitForLogin();
  EXPECT_EQ(net().count("1638"), 0);
}

TEST_F(Updates, TheNextPackageRemovesAnInvalidFileThatHidesTheGamesOwn) {
  const std::string bad = files::writableDirectory() + "protoItem.json", name = package(kData);
  // One invalid file is added to the real package, so everything else still works. The following
  // package does not contain that file, and installing it has to remove what the earlier one
  // brought.
  net().serve(name, zipped(files::writableDirectory() + "made.zip", {{"protoItem.json", ""}},
                           *files::readPath(net().world() + "/serve/" + name)));
  toLogin();
  EXPECT_TRUE(files::isFile(bad));
  takeWarnings();  // the agreement cannot be ticked
  net().serve(name, "");
  age(kData);
  restart();
  waitForLogin();
  EXPECT_FALSE(files::isFile(bad));
  EXPECT_NE(installed(kData), "none");
}

TEST_F(Updates, MissingScriptsAreDownloadedAgain) {
  toLogin();
  const std::string script = files::writableDirectory() + kScripts.file, whole = installed(kScripts);
  // The first round empties the script and the second deletes it. The saved version is not
  // touched, so the start has to look at the file itself to notice.
  for (const bool isThere : {true, false}) {
    if (isThere)
      files::writePath(script, "");
    else
      files::removeTree(script);
    restart();
    waitForLogin();
    EXPECT_EQ(installed(kScripts), whole) << isThere;
  }
  // One download belongs to the first start and one to each round.
  EXPECT_EQ(net().count(package(kScripts)), 3);
}

TEST_F(Updates, APackageIsDownloadedAgainIfTheStartWithItFailed) {
  toLogin();
  const std::string name = package(kScripts), bad = files::writableDirectory() + "protoItem.json";
  age(kScripts);
  // Matching 99 optional letters and 99 required ones against 99 letters makes Lua try an
  // exponential number of combinations, so the script does not finish in any useful time. All of
  // it happens inside one library call, where a limit on Lua's instructions does not take effect.
  net().serve(name, made({{"Script/", ""},
                          {"Script/main.lua", "(('a'):rep(99)):find(('a?'):rep(99) .. ('a'):rep(99))"},
                          {"protoItem.json", ""}}));
  // The kill has to wait for both signs on the disk: the new version shows that the package is
  // installed, and "onTrial" that the start with it is not yet confirmed.
  startAndKill([&] {
    const std::string settings = settingsFile();
    return settings.find("00000") == std::string::npos && settings.find("onTrial") != std::string::npos;
  });
  EXPECT_TRUE(files::isFile(bad));
  net().serve(name, "");
  restart();
  // The file must be gone directly after the restart, before the login is reached.
  EXPECT_FALSE(files::isFile(bad));
  waitForLogin();
  // One download comes from toLogin() and one from the start after the crash. The killed process
  // made its own, which is not counted here.
  EXPECT_EQ(net().count(name), 2);
}

TEST_F(Updates, LeavingTheGameAtTheLoginDoesNotCountAsAFailedStart) {
  toLogin();
  // The mark is there when the login appears and gone 4 seconds later. A start that breaks off in
  // between leaves it behind for the next one to find.
  EXPECT_NE(settingsFile().find("onTrial"), std::string::npos);
  step(4);
  EXPECT_EQ(settingsFile().find("onTrial"), std::string::npos);
}

TEST_F(Updates, AStoryPackageIsRemovedAfterTwoFailedStartsInARow) {
  toLogin();
  const std::string plot = files::writableDirectory() + "plot.png";
  net().serve("kq/story/story.zip", made({{"plot.png", "x"}}));
  const auto story = storyPackage();
  story->update();
  while (story->busy()) step();
  // It kills a start as soon as the settings on the disk contain the given text, which includes
  // the number of the trial.
  const auto crash = [&](const char* trial) {
    startAndKill([&] { return settingsFile().find(trial) != std::string::npos; });
  };
  crash("\"onTrial\":1");
  restart();
  waitForLogin();
  EXPECT_TRUE(files::isFile(plot));
  // The login reached after the first crash starts the count anew, so this crash finds 1 again and
  // not 2. The next one follows directly and finds 2, after which the restart removes the story.
  crash("\"onTrial\":1");
  crash("\"onTrial\":2");
  restart();
  EXPECT_FALSE(files::isFile(plot));
}

TEST_F(Updates, AnUnfinishedDownloadIsDeletedAfterAWeek) {
  toLogin();
  const std::string half = files::writableDirectory() + "story_temp_res.zip";
  for (const int days : {6, 8}) {
    // The file has to be written first, since writing sets its time to now. It is then dated back
    // 6 or 8 days, on either side of the limit of a week.
    files::writePath(half, "PK");
    std::filesystem::last_write_time(half,
                                     std::filesystem::file_time_type::clock::now() - std::chrono::hours(24 * days));
    restart();
    EXPECT_EQ(files::isFile(half), days == 6) << days;
  }
}

TEST_F(Updates, AFullDiskIsReportedAndChangesNothing) {
  toLogin();
  const std::string before = installed(kData);
  age(kData);
  {
    // The disk is full just within this block. The restart below has room again and installs the
    // package without further help, because the version has stayed old.
    const FullDisk disk(100000);
    restart();
    waitForPackages("ok");
  }
  EXPECT_TRUE(shows("存储空间"));
  EXPECT_EQ(installed(kData), before);
  restart();
  waitForLogin();
  expectNew(kData);
}

TEST_F(Updates, AStoryThatDoesNotFitIsReportedAsAFullDiskNotAsANetworkError) {
  net().serve("kq/story/story.zip", made({{"plot.png", std::string(100000, 'x')}}));
  toLogin();
  // It steps until the layer's button is gone, which means that the download is over, and then
  // tells whether the message about the storage is on the screen.
  const auto fetch = [this] {
    ResourcesDownloadLayer::show("");
    step();
    while (has("quxiao001_1t")) step();
    return shows("存储空间");
  };
  // With enough room there is no such message, so the ones in the loop are due to the full disk.
  EXPECT_FALSE(fetch());
  step(4);  // until the start counts as successful: nothing has to be saved while the disk is full
  for (const rlim_t room : {50, 50000}) {  // bytes left on the disk: too few for the archive, then for its contents
    const FullDisk disk(room);
    EXPECT_TRUE(fetch()) << room;
    // The message must have disappeared before the next round, which would otherwise take it for
    // its own.
    step(5);
    EXPECT_FALSE(shows("存储空间"));
  }
}

TEST_F(Updates, TheDownloadShowsItsProgress) {
  toLogin();
  age(kData);
  restart();
  // It goes frame by frame because "50%" may be visible only briefly. After 300 frames it gives
  // up, and the check below fails.
  for (int frames = 0; frames < 300 && !shows("50%"); ++frames) step();
  EXPECT_TRUE(shows("50%"));
  waitForLogin();
}

TEST_F(Updates, APackageIsDownloadedOverMobileDataOnlyAfterAConfirmation) {
  // The status 1 stands for mobile data here. The size is shown first, and nothing is downloaded
  // before "ok".
  phone().answer("getNetWorkStatus", 1);
  launch();
  waitForPackages("ok");
  EXPECT_TRUE(shows("MB"));
  EXPECT_EQ(net().count(package(kData)), 0);
  tap("ok");
  waitForLogin();
}

TEST_F(Updates, LeavingTheStartAtAnyMomentChangesNothing) {
  // The start is left after 1, 5, 9 and so on up to 57 frames, which makes 15 different moments.
  for (int frames = 1; frames < 60; frames += 4) {
    launch();
    for (int i = 0; i < frames; ++i) step();
    restart();
    waitForLogin();
  }
}

TEST_F(Updates, TheNextStartWorksAtWhateverMomentTheProgramWasKilled) {
  if (!mayWatch()) GTEST_SKIP();
  toLogin();
  // The number grows by a quarter and one: 4, 6, 8, 11, 14, 18. Early changes are thus tried
  // closely and later ones more sparsely. The loop ends with the first start that gets through
  // without being killed.
  for (int change = 4;; change += 1 + change / 4) {
    SCOPED_TRACE(change);
    age(kData);
    age(kScripts);
    const bool killed = killedAt(change, [this] {
      restart();
      waitForLogin();
    });
    // The files are checked before the next start, which could replace them.
    EXPECT_TRUE(config::areReadable(files::writableDirectory()));
    // The killed start has changed the settings on the disk but not the ones held in this process.
    settings::reload();
    restart();
    waitForLogin();
    expectNew(kData);
    expectNew(kScripts);
    EXPECT_NE(installed(kScripts), "none");
    if (!killed) break;
  }
}

}  // namespace
