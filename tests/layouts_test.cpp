// The layouts that are built into the game.
#include "engine/base/files.h"
#include "engine/ui/builtinlayout.h"
#include "engine/ui/layout.h"
#include "engine/ui/shortlayout.h"
#include "tests/driver/game_test.h"

namespace {

using OwnLayouts = GameTest;

TEST_F(OwnLayouts, BuiltInLayoutsAreValidAndHideNoFileOfTheResources) {
  // With an empty list the loop would check nothing and the test would pass.
  ASSERT_FALSE(BuiltInLayout::all().empty());
  for (const BuiltInLayout& layout : BuiltInLayout::all()) {
    std::vector<std::string> faults;
    readShortLayout(layout.text, layout.source, faults);
    EXPECT_EQ(faults, std::vector<std::string>{});
    EXPECT_FALSE(files::exists(layout.name)) << layout.source << " has the name of a layout of the resources";
  }
}

TEST_F(OwnLayouts, BuiltInLayoutsLoadWithoutTheSampleContent) {
  files::setStandIns(nullptr);
  files::forgetFound();
  EXPECT_FALSE(loadLayout("serverRow.json")->children().empty());
  takeWarnings();  // about their missing pictures
}

// If only the first number were read, the middle of a stretched picture ("slice") would be lost.
TEST(ShortLayouts, SeveralNumbersAfterAKeyAreReadAsAList) {
  std::vector<std::string> faults;
  // The deeper indentation makes the image a child of the panel, which is why the list is found
  // under children.
  const Json::Value read = readShortLayout("panel a 9x9\n  image b 1,2 c.png slice=13,16,413,252", "a", faults);
  const Json::Value& slice = read["children"][0]["slice"];
  // Checked first, because the elements below can be read only from a list.
  ASSERT_TRUE(faults.empty() && slice.isArray() && slice.size() == 4);
  EXPECT_EQ(slice[0], 13);
  EXPECT_EQ(slice[3], 252);
}

TEST(ShortLayouts, AZeroBeforeAnXBeginsASizeAndNoHexadecimalNumber) {
  std::vector<std::string> faults;
  const Json::Value read = readShortLayout("panel a 9x9 cell=0x500", "a", faults);
  ASSERT_TRUE(faults.empty() && read["cell"].isArray());
  // The size is 0 by 500, so the second element is 500. Read as a hexadecimal number, 0x500 would
  // be the single value 1280.
  EXPECT_EQ(read["cell"][1], 500);
}

}  // namespace
