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
    setenv("TZ", "PST8", 1);  // the phone is far from China, and the game's calendar is not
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
