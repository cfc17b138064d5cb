#include <gtest/gtest.h>

#include <filesystem>

#include "engine/base/log.h"
#include "host/desktop/places.h"
#include "tests/engine/reading.h"

namespace {

class BrokenFiles : public ::testing::Test {
 protected:
  BrokenFiles() {
    setLogSink([](LogLevel, const std::string&) {});
  }
  ~BrokenFiles() override { setLogSink({}); }
};

}  // namespace

TEST_F(BrokenFiles, AreSurvived) {
  int count = 0;
  for (const auto& file : std::filesystem::directory_iterator(places::sources() + "/tests/engine/broken")) {
    SCOPED_TRACE(file.path());
    readAndUse(file.path());
    ++count;
  }
  EXPECT_GT(count, 0);
}
