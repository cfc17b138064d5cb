/*
 * Feeds damaged files and files of the wrong format to the loaders. The fixture counts warnings
 * through the log sink for as long as a test lives, so a test can demand an exact number of them.
 */
#include <gtest/gtest.h>

#include <unistd.h>

#include <filesystem>

#include "engine/base/log.h"
#include "engine/ui/layout.h"
#include "host/desktop/places.h"
#include "tests/engine/reading.h"

namespace {

class BrokenFiles : public ::testing::Test {
 protected:
  BrokenFiles() {
    setLogSink([this](LogLevel level, const std::string&) { warnings_ += level == LogLevel::Warn; });
  }
  // The sink holds `this` and would write into a destroyed fixture if it stayed.
  ~BrokenFiles() override { setLogSink({}); }
  int warnings_ = 0;
};

}  // namespace

TEST_F(BrokenFiles, BrokenFilesNeitherCrashNorHang) {
  int count = 0;
  for (const auto& file : std::filesystem::directory_iterator(places::sources() + "/tests/engine/broken")) {
    // Names the current file in failure messages.
    SCOPED_TRACE(file.path());
    readAndUse(file.path());
    ++count;
  }
  // An empty folder would otherwise let the test pass without reading anything.
  EXPECT_GT(count, 0);
}

TEST_F(BrokenFiles, AFileOfAnotherFormatCausesOneWarning) {
  // Both texts are well-formed, so the parsers accept them and the loaders themselves must notice
  // that the expected content is absent.
  constexpr char kJson[] = R"({"version": 2})", kList[] = "<plist><dict><key>speed</key><real>9</real></dict></plist>";
  const struct {
    const char *name, *text;
    void (*read)(const std::string& path);
  } cases[] = {
      {"layout.json", kJson, [](const std::string& path) { loadLayout(path); }},
      {"skeleton.ExportJson", kJson, [](const std::string& path) { Armature::addFile(path); }},
      {"sheet.plist", kList, [](const std::string& path) { pictures::addSheet(path); }},
      {"particles.plist", kList, [](const std::string& path) { EXPECT_TRUE(make<Particles>(path)->isOver()); }}};
  // The process number keeps test programs that run at the same time out of each other's folder.
  const std::string folder = testing::TempDir() + "formats-" + std::to_string(getpid()) + "/";
  files::makeFolder(folder);
  for (const auto& [name, text, read] : cases) {
    files::writePath(folder + name, text);
    read(folder + name);
    // Reads the count and sets it back to 0, so that a warning isn't counted again in the next
    // case.
    EXPECT_EQ(std::exchange(warnings_, 0), 1) << name;
  }
  files::removeTree(folder);
}
