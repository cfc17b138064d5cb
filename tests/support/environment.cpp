#include <gtest/gtest.h>
#include <unistd.h>

#include <cstdlib>
#include <filesystem>

#include "Base/Keys.h"
#include "engine/base/files.h"
#include "host/desktop/places.h"

namespace {

// What tests write goes to a folder of this run, not into the sources.
class OwnFolder : public testing::Environment {
  void SetUp() override {
    setenv("TZ", "PST8", 1);  // a time zone far from China's: the game must use Chinese time everywhere
    tzset();
    // Death tests run in a second process, which removes nothing: its folder is inside that of the first process.
    constexpr const char* kOuter = "GOALMERE_TESTS_FOLDER";
    const char* outer = std::getenv(kOuter);
    folder_ = (outer ? std::filesystem::path(outer) : std::filesystem::temp_directory_path()) /
              ("goalmere-tests-" + std::to_string(getpid()));
    setenv(kOuter, folder_.c_str(), 1);
    files::makeFolder(folder_);
    files::setWritableDirectory(folder_);
    loadKeys(places::sources() + "/config/settings.json");
  }
  void TearDown() override { files::removeTree(folder_); }
  std::string folder_;
};
const auto* const environment = testing::AddGlobalTestEnvironment(new OwnFolder);

}  // namespace
