/*
 * Checks that a package is installed as a whole or not at all, and that PackageUpdater brings a
 * new version from the server into its folder. The tests build archives, let unpack(),
 * finishUnpacking() and removeUnpacked() work under damage, lack of room or a sudden end, and read
 * the files back. Many write "1" into old files and "2" into new ones, and text() gives "-" for a
 * missing file, so one joined string shows the state of several files.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <set>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/mainthread.h"
#include "engine/base/settings.h"
#include "engine/net/packageupdater.h"
#include "engine/net/unpack.h"
#include "tests/support/fulldisk.h"
#include "tests/support/killed.h"
#include "tests/support/wire_server.h"
#include "tests/support/zipped.h"

namespace {

using Entries = std::vector<std::pair<std::string, std::string>>;

class Packages : public testing::Test {
 protected:
  void SetUp() override { files::makeFolder(folder + "into"); }
  void TearDown() override {
    files::removeTree(folder);
    files::setSearchPaths({});
  }
  std::string text(const std::string& name) { return files::readPath(folder + "into/" + name).value_or("-"); }
  void write(const std::string& name, const std::string& text) { files::writePath(folder + "into/" + name, text); }
  // Checks that no temporary files are left beside the archive.
  void expectTidy(const std::string& archive) {
    for (const char* end : {".parts", ".whole", ".old"}) EXPECT_FALSE(std::filesystem::exists(archive + end)) << end;
  }
  std::string folder = files::writableDirectory() + "packages/";
};

TEST_F(Packages, ABrokenArchiveChangesNothing) {
  const std::string archive = folder + "into/p.zip";
  // Many refused archives begin with a good a.txt, which shows that nothing is replaced before the
  // later entries are checked. "d/../../out.txt" leads to the same place as "../out.txt". A folder
  // without an entry of its own must exist already, as "known" does and "new" doesn't. Capitals
  // matter on file systems that ignore case, where Settings.JSON is settings.json. The 20 MiB of
  // zeros in the bomb compress to a small archive.
  const struct {
    const char* what;
    Entries entries;
    Unpacked result;
  } cases[] = {
      {"whole", {{"a.txt", "2"}, {"d/", ""}, {"d/b.txt", "2"}}, Unpacked::Whole},
      {"folder is there", {{"known/b.txt", "2"}, {"a.txt", "2"}}, Unpacked::Whole},
      {"climbs out", {{"a.txt", "2"}, {"../out.txt", "2"}}, Unpacked::Broken},
      {"climbs out inside", {{"a.txt", "2"}, {"d/", ""}, {"d/../../out.txt", "2"}}, Unpacked::Broken},
      {"absolute", {{"a.txt", "2"}, {"/tmp/out.txt", "2"}}, Unpacked::Broken},
      {"unknown folder", {{"a.txt", "2"}, {"new/b.txt", "2"}}, Unpacked::Broken},
      {"long name", {{"a.txt", "2"}, {std::string(600, 'n'), "2"}}, Unpacked::Broken},
      {"long part", {{"a.txt", "2"}, {std::string(300, 'n'), "2"}}, Unpacked::Broken},
      {"backslash", {{"a.txt", "2"}, {"..\\out.txt", "2"}}, Unpacked::Broken},
      {"file for a folder", {{"a.txt", "2"}, {"known", "2"}}, Unpacked::Whole},
      {"no name", {{"a.txt", "2"}, {"known/.", "2"}}, Unpacked::Broken},
      {"folder for a file", {{"b.txt", "2"}, {"a.txt/", ""}}, Unpacked::Broken},
      {"both at once", {{"a.txt", "2"}, {"new/", ""}, {"new", "2"}}, Unpacked::Broken},
      {"the settings", {{"a.txt", "2"}, {"./settings.json", "{}"}}, Unpacked::Broken},
      {"the settings in capitals", {{"a.txt", "2"}, {"Settings.JSON", "{}"}}, Unpacked::Broken},
      {"the archive in capitals", {{"a.txt", "2"}, {"P.ZIP.old/", ""}, {"P.ZIP.old/a.txt", "3"}}, Unpacked::Broken},
      {"settings of its own", {{"a.txt", "2"}, {"known/settings.json", "{}"}}, Unpacked::Whole},
      {"where the old files wait", {{"a.txt", "2"}, {"p.zip.old/", ""}, {"p.zip.old/a.txt", "3"}}, Unpacked::Broken},
      {"bomb", {{"a.txt", "2"}, {"b.txt", std::string(20 << 20, 0)}}, Unpacked::Broken},
      {"no end", Entries(60000, {"a.txt", "2"}), Unpacked::Broken},
      {"empty", {}, Unpacked::Broken},
  };
  std::string log;
  setLogSink([&](LogLevel, const std::string& line) { log = line; });
  for (auto& c : cases) {
    SCOPED_TRACE(c.what);
    log = "";
    files::removeTree(folder + "into");
    files::makeFolder(folder + "into/known");
    write("a.txt", "1");
    zipped(archive, c.entries);
    EXPECT_EQ(unpack({archive, folder + "into"}), c.result);
    EXPECT_EQ(log.starts_with("p.zip is refused: "), c.result == Unpacked::Broken) << log;
    EXPECT_EQ(text("a.txt"), c.result == Unpacked::Whole ? "2" : "1");
    EXPECT_FALSE(files::isFile(folder + "out.txt"));
    expectTidy(archive);
  }
  std::string damaged = zipped(archive, {{"a.txt", std::string(5000, 'x') + "end"}});
  // An entry starts with a 30-byte header and its name, here 5 letters, so without extra fields
  // its data begins at byte 35. The flipped bit lies in the data and leaves all sizes as they
  // were.
  damaged[45] = static_cast<char>(damaged[45] ^ 1);
  files::writePath(archive, damaged);
  write("a.txt", "1");
  EXPECT_EQ(unpack({archive, folder + "into"}), Unpacked::Broken);
  EXPECT_EQ(log, "p.zip is refused: damaged: a.txt");
  EXPECT_EQ(text("a.txt"), "1");
  std::string other = zipped(archive, {{"a.txt", "2"}});
  // The method is stored twice: at offset 8 of the local header, with which the archive begins,
  // and at offset 10 of the central directory's record, which begins with PK\1\2. Both are
  // changed, so the archive doesn't contradict itself.
  other[8] = other[other.find("PK\1\2") + 10] = 12;  // another compression method
  files::writePath(archive, other);
  EXPECT_EQ(unpack({archive, folder + "into"}), Unpacked::Broken);
  setLogSink({});
  EXPECT_EQ(log, "p.zip is refused: unsupported compression method: a.txt");
  EXPECT_EQ(text("a.txt"), "1");
}

TEST_F(Packages, AnUnpackedFileReplacesAFolderOrLinkOfItsName) {
  const Package package{folder + "into/p.zip", folder + "into"};
  zipped(package.archive, {{"cache.db", "2"}, {"b.txt", "2"}});
  files::makeFolder(folder + "into/cache.db/inside");
  // The link leads to itself, so opening it for writing would fail. It has to be replaced and not
  // followed.
  std::filesystem::create_symlink("b.txt", folder + "into/b.txt");
  EXPECT_EQ(unpack(package), Unpacked::Whole);
  EXPECT_EQ(text("cache.db") + text("b.txt"), "22");
}

TEST_F(Packages, AReplacedFolderKeepsNoOldFiles) {
  files::makeFolder(folder + "into/Script");
  write("Script/old.lua", "1");
  const std::string archive = folder + "p.zip";
  zipped(archive, {{"other.txt", "2"}});
  // The package owns the folder "Script", so an archive without this folder is taken for a
  // different package and refused.
  EXPECT_EQ(unpack({archive, folder + "into", "Script"}), Unpacked::Broken) << "another package";
  EXPECT_EQ(text("Script/old.lua"), "1");
  zipped(archive, {{"Script/", ""}, {"Script/new.lua", "2"}});
  EXPECT_EQ(unpack({archive, folder + "into", "Script"}), Unpacked::Whole);
  EXPECT_EQ(text("Script/old.lua"), "-");
  EXPECT_EQ(text("Script/new.lua"), "2");
}

TEST_F(Packages, FilesOfTheLastArchiveThatTheNextOneLacksAreRemoved) {
  const Package package{folder + "into/p.zip", folder + "into", "Script"},
      other{folder + "into/q.zip", folder + "into"};
  write("own.txt", "1");
  // kept.txt is listed as "./kept.txt" here and as "kept.txt" in the next archive. Both must count
  // as the same file, or the new one would be removed as a leftover.
  zipped(package.archive, {{"Script/", ""},
                           {"Script/m.lua", "1"},
                           {"d/", ""},
                           {"d/bad.json", ""},
                           {"./kept.txt", "1"},
                           {"moved.txt", "1"}});
  EXPECT_EQ(unpack(package), Unpacked::Whole);
  zipped(other.archive, {{"q.txt", "1"}, {"moved.txt", "2"}});
  EXPECT_EQ(unpack(other), Unpacked::Whole);
  EXPECT_EQ(text("d/bad.json"), "");
  zipped(package.archive, {{"Script/", ""}, {"Script/m.lua", "2"}, {"kept.txt", "2"}});
  EXPECT_EQ(unpack(package), Unpacked::Whole);
  // bad.json is gone, kept.txt and m.lua are new. own.txt, which no archive contains, and q.txt of
  // the other package are untouched.
  EXPECT_EQ(text("d/bad.json") + text("kept.txt") + text("Script/m.lua") + text("own.txt") + text("q.txt"), "-2211");
  EXPECT_EQ(text("moved.txt"), "2") << "the file belongs to the other package now";
  removeUnpacked(package);
  EXPECT_EQ(text("kept.txt") + text("Script/m.lua") + text("own.txt") + text("q.txt"), "--11");
  removeUnpacked(other);
  EXPECT_EQ(text("moved.txt") + text("own.txt"), "-1");
}

TEST_F(Packages, WithoutAListOfItsFilesOnlyAPackagesOwnFolderIsRemoved) {
  const Package package{folder + "into/p.zip", folder + "into", "Script"};
  files::makeFolder(folder + "into/Script");
  write("Script/m.lua", "1");
  write("own.txt", "1");
  // The files were written by hand, so no unpack() has left a list of them. Without the name of an
  // own folder nothing may be removed then, and with it only this folder.
  removeUnpacked({package.archive, package.folder});
  EXPECT_EQ(text("Script/m.lua") + text("own.txt"), "11");
  removeUnpacked(package);
  EXPECT_EQ(text("Script/m.lua") + text("own.txt"), "-1");
}

TEST_F(Packages, APackageThatFailsItsCheckIsNotInstalled) {
  const std::string archive = folder + "p.zip";
  write("a.txt", "1");
  zipped(archive, {{"a.txt", "2"}});
  // Says no exactly when it finds the new text. With a wrong path it would say yes and the package
  // would be installed, so the test also shows that the check gets the folder of the unpacked
  // files, with a separator at its end.
  const auto refuses = [](const std::string& unpacked) { return files::readPath(unpacked + "a.txt") != "2"; };
  EXPECT_EQ(unpack({archive, folder + "into", "", refuses}), Unpacked::Broken);
  EXPECT_EQ(text("a.txt"), "1");
}

TEST_F(Packages, AFullDiskLeavesTheOldVersionInPlace) {
  const std::string archive = folder + "into/p.zip";
  write("a.txt", "1");
  // The 100000 equal letters take little room in the archive, but the unpacked b.txt exceeds the
  // limit of 50000. a.txt comes first and would fit, yet it must stay old.
  zipped(archive, {{"a.txt", "2"}, {"b.txt", std::string(100000, 'x')}});
  {
    const FullDisk disk(50000);
    EXPECT_EQ(unpack({archive, folder + "into"}), Unpacked::NoRoom);
  }
  EXPECT_EQ(text("a.txt"), "1");
  expectTidy(archive);
  EXPECT_EQ(unpack({archive, folder + "into"}), Unpacked::Whole) << "with room again";
}

// The program was ended while it restored the old version, since the new one could not be installed.
TEST_F(Packages, AnInterruptedReturnToTheOldVersionIsFinished) {
  const Package package{folder + "into/p.zip", folder + "into", "Script"};
  for (const char* inside :
       {"into/d", "into/Script", "into/p.zip.old/d", "into/p.zip.old/Script", "into/p.zip.old/folder"})
    files::makeFolder(folder + inside);
  // The files that were moved aside wait in p.zip.old. d/c.txt is already in its place, so
  // restoring "d" has to merge both folders; replacing one with the other would lose a file.
  for (const char* old :
       {"p.zip.old/a.txt", "p.zip.old/d/b.txt", "p.zip.old/Script/old.lua", "p.zip.old/folder/f.txt", "d/c.txt"})
    write(old, "1");
  // Remains of the new version. Its "folder" is a file where the old version had a folder, so it
  // must go before the old one can return.
  for (const char* half : {"a.txt", "d/b.txt", "Script/new.lua", "folder"}) write(half, "2");
  EXPECT_FALSE(finishUnpacking(package));
  EXPECT_EQ(text("a.txt") + text("d/b.txt") + text("d/c.txt") + text("folder/f.txt") + text("Script/old.lua") +
                text("Script/new.lua"),
            "11111-");
  expectTidy(package.archive);
}

// Whenever the program is killed, its next start finds all of the old version or all of the new one.
TEST_F(Packages, UnpackingMayBeKilledAtAnyMoment) {
  if (!mayWatch()) GTEST_SKIP();
  const Package package{folder + "into/p.zip", folder + "into", "Script"};
  const std::string archive =
      zipped(folder + "made.zip",
             {{"a.txt", "2"}, {"d/", ""}, {"d/b.txt", "2"}, {"Script/", ""}, {"Script/new.lua", "2"}, {"e.txt", "2"}});
  const std::string before = zipped(folder + "before.zip", {{"a.txt", "1"}, {"bad.txt", "1"}});
  std::set<std::string> found;
  // Each round kills the program one change later, until unpack() gets through. That last round is
  // still checked before the loop ends.
  for (int change = 1;; ++change) {
    SCOPED_TRACE(change);
    files::removeTree(folder + "into");
    for (const char* inside : {"into/d", "into/Script"}) files::makeFolder(folder + inside);
    for (const char* old : {"d/b.txt", "e.txt"}) write(old, "1");
    files::writePath(package.archive, before);
    // Installs the old version without naming "Script", which its archive lacks, as it would be
    // refused otherwise. This also leaves the list that tells the next unpack() to remove bad.txt.
    ASSERT_EQ(unpack({package.archive, package.folder}), Unpacked::Whole);
    write("Script/old.lua", "1");
    files::writePath(package.archive, archive);
    const bool killed = killedAt(change, [&] { unpack(package); });
    finishUnpacking(package);
    const std::string state = text("a.txt") + text("d/b.txt") + text("e.txt") + text("Script/old.lua") +
                              text("Script/new.lua") + text("bad.txt");
    // "1111-1" is the old version, in which only new.lua is missing. "222-2-" is the new one,
    // without old.lua and bad.txt. A mixture such as "211-2-" fails.
    ASSERT_TRUE(state == "1111-1" || state == "222-2-") << state;
    found.insert(state);
    expectTidy(package.archive);
    ASSERT_EQ(unpack(package), Unpacked::Whole);
    ASSERT_EQ(text("e.txt") + text("Script/new.lua"), "22");
    if (!killed) break;
  }
  // The round without a kill ends with the new version, so two states mean that at least one kill
  // led back to the old one.
  EXPECT_EQ(found.size(), 2u);
}

TEST_F(Packages, FilesAreOnTheDiskBeforeTheyGetTheirFinalNames) {
  if (!mayWatch()) GTEST_SKIP();
  const Package package{folder + "into/p.zip", folder + "into", "Script"};
  zipped(package.archive, {{"a.txt", "2"}, {"Script/", ""}, {"Script/main.lua", "2"}});
  EXPECT_TRUE(renamesOnlyWhatIsOnDisk([&] { unpack(package); }));
  EXPECT_EQ(text("a.txt"), "2");
  EXPECT_TRUE(renamesOnlyWhatIsOnDisk([] {
    settings::setInt("written", 1);
    settings::flush();
  }));
  // An ordinary write must be caught, or the two results above would prove nothing.
  EXPECT_FALSE(renamesOnlyWhatIsOnDisk([&] { write("a.txt", "3"); }));
}

// Notes the callbacks of an updater as text, in their order. Progress is not an event, since
// next() returns the first event and would then miss the result.
struct Scene : Object {
  std::vector<std::string> events;
  void onNew(int size) { events.push_back("new " + std::to_string(size)); }
  void onError(int error) { events.push_back("error " + std::to_string(error)); }
  void onProgress(int percent) { lastPercent = percent; }
  void onSuccess() { events.push_back("success"); }
  int lastPercent = -1;
};

// Sends nothing but keeps the last request and its callback, which the test calls itself in place
// of a server's response.
struct Asked : HttpClient {
  int send(HttpRequest request, Done then) override { return last = std::move(request), done = then, 1; }
  void cancel(int) override {}
  HttpRequest last;
  Done done;
};

TEST_F(Packages, TheSizeLimitOfADownloadFollowsTheSizeInTheVersionFile) {
  constexpr long long kMega = 1 << 20;
  Asked client;
  HttpClient::use(&client);
  // The second number of the version file counts KiB: 204800 means 200 MiB, and the limit must lie
  // between this and 800 MiB. 999999999 KiB are about 1 TB, too many bytes for a 32-bit integer,
  // and must give exactly 1024 MiB.
  for (const auto& [version, least, most] : {std::tuple{"10001 2048", 2 * kMega, 64 * kMega},
                                             {"10001 204800", 200 * kMega, 800 * kMega},
                                             {"10001 999999999", 1024 * kMega, 1024 * kMega}}) {
    PackageUpdater updater({.package = "1.zip", .versionFile = "version", .folder = folder, .temporary = "data.zip"});
    updater.check();
    client.done({true, 200, version, ""});
    updater.update();
    EXPECT_EQ(client.last.url, "1.zip");
    EXPECT_GE(client.last.most, least) << version;
    EXPECT_LE(client.last.most, most) << version;
  }
  HttpClient::use(nullptr);
}

// The errors below are 1 for a failed request or an unusable version page, 2 for no new version, 3
// for a broken archive, 4 for a cancelled update and 5 for lack of room. The steps build on each
// other, as the updaters share the folder, the temporary archive and the keys in the settings.
TEST_F(Packages, TheUpdaterChecksTheVersionThenDownloadsAndUnpacks) {
  std::string version = "10002 2048", package;
  WireServer server([&](const std::string& request) -> WireServer::Answer {
    if (request.find("/version") != std::string::npos)
      return {version.empty() ? "HTTP/1.1 500 No\r\nContent-Length: 0\r\n\r\n" : WireServer::ok(version)};
    if (request.find("/slow") != std::string::npos) return {"HTTP/1.1 200 OK\r\nContent-Length: 90\r\n\r\nx"};
    if (request.find("/cut") != std::string::npos)
      return {"HTTP/1.1 200 OK\r\nContent-Length: 90\r\n\r\nx", WireServer::Closes};
    return {WireServer::ok(package)};
  });
  auto scene = make<Scene>();
  const auto updater = [&](const std::string& name, bool (*isSound)(const std::string&) = nullptr) {
    auto made = make<PackageUpdater>(PackageUpdater::Plan{.package = server.url(name),
                                                          .versionFile = server.url("version"),
                                                          .folder = folder + "into/",
                                                          .temporary = "data.zip",
                                                          .replaced = "",
                                                          .currentKey = "current-version-code",
                                                          .downloadedKey = "downloaded-version-code",
                                                          .isSound = isSound});
    made->onNew = {scene.get(), &Scene::onNew};
    made->onError = {scene.get(), &Scene::onError};
    made->onProgress = {scene.get(), &Scene::onProgress};
    made->onSuccess = {scene.get(), &Scene::onSuccess};
    return made;
  };
  // Drops earlier events, then waits for the next one, by default for at least 2000 * 2 ms = 4
  // seconds.
  const auto next = [&](int tries = 2000) {
    scene->events.clear();
    for (int i = 0; i < tries && scene->events.empty(); ++i) {
      runWaitingOnMain();
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
    return scene->events.empty() ? "nothing" : scene->events.front();
  };

  auto one = updater("1.zip");
  one->check();
  EXPECT_EQ(next(), "new 2048");
  package = "not a zip";
  one->update();
  EXPECT_EQ(next(), "error 3");
  package = zipped(folder + "made.zip", {{"cache.db", "new"}});
  one->update();  // downloaded again, although this version has been downloaded before
  EXPECT_EQ(next(), "success");
  EXPECT_EQ(text("cache.db"), "new");
  EXPECT_EQ(text("data.zip"), "-");
  EXPECT_EQ(scene->lastPercent, 100);
  EXPECT_EQ(settings::getText("current-version-code"), version);
  EXPECT_EQ(files::searchPaths().front(), folder + "into/");

  version = "10002 4096";
  one->check();
  EXPECT_EQ(next(), "error 2") << "only the first five characters count";
  for (const char* page : {"", "<html><body>Log in to this network</body></html>", "Error 404", "1"}) {
    version = page;
    one->check();
    EXPECT_EQ(next(), "error 1") << page;
  }
  version = "10003";
  one->check();
  EXPECT_EQ(next(), "new 4000");

  package = zipped(folder + "made.zip", {{"cache.db", std::string(100000, 'x')}});
  // The archive of 100000 equal letters is small enough to be stored, but its content isn't.
  // data.zip stays after the first failure and is removed after the second, so it doesn't take up
  // the room for good.
  for (const bool again : {false, true}) {
    const FullDisk disk(50000);
    one->update();
    EXPECT_EQ(next(), "error 5");
    EXPECT_EQ(text("data.zip") == "-", again) << "the archive is kept for one more try";
  }
  {
    const FullDisk disk(50);
    one->update();
    EXPECT_EQ(next(), "error 5") << "not even the archive fits";
  }

  auto cut = updater("cut.zip");
  cut->update();
  EXPECT_EQ(next(), "error 1");
  EXPECT_EQ(text("data.zip"), "-") << "half a package would only fill the disk";
  EXPECT_EQ(text("cache.db"), "new");

  // Cancelled while the unpacked files are being checked.
  static std::atomic<bool> looks, mayGoOn;
  // Both are static because isSound is a plain function pointer, and a lambda with captures can't
  // become one.
  looks = mayGoOn = false;
  package = zipped(folder + "made.zip", {{"cache.db", "newer"}});
  auto late = updater("late.zip", [](const std::string&) {
    looks = true;
    while (!mayGoOn) std::this_thread::yield();
    return true;
  });
  late->update();
  while (!looks) runWaitingOnMain();
  late->cancel();
  // The check is still held up on another thread, so the updater stays busy until it returns. Its
  // consent no longer counts then, and cache.db stays as it was.
  EXPECT_TRUE(late->busy());
  mayGoOn = true;
  EXPECT_EQ(next(), "error 4");
  EXPECT_FALSE(late->busy());
  EXPECT_EQ(text("cache.db"), "new");

  auto slow = updater("slow.zip");
  slow->update();
  EXPECT_TRUE(slow->busy());
  slow->cancel();
  EXPECT_EQ(scene->events.back(), "error 4");
  // Starts again after being cancelled and is destroyed with its request open, as "one" is below.
  // Neither may report anything in the 50 * 2 ms = 100 ms that follow.
  slow->update();
  slow = {};
  one->update();
  one = {};  // destroyed in the middle of its work
  EXPECT_EQ(next(50), "nothing");
  settings::remove("current-version-code");
}

}  // namespace
