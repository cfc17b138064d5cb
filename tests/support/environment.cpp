#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "Base/Keys.h"
#include "engine/base/files.h"
#include "host/desktop/places.h"

namespace {

// What tests write goes to a folder of this run, not into the sources.
class OwnFolder : public testing::Environment {
  void SetUp() override {
    setenv("TZ", "CST-8", 1);  // all tests, whatever runs before them, are in China
    tzset();
    folder_ = std::filesystem::temp_directory_path() / ("goalmere-tests-" + std::to_string(getpid()));
    files::makeFolder(folder_);
    files::setWritableDirectory(folder_);
    loadKeys(places::sources() + "/config/settings.json");
  }
  void TearDown() override { files::removeTree(folder_); }
  std::string folder_;
};
const auto* const environment = testing::AddGlobalTestEnvironment(new OwnFolder);

}  // namespace
