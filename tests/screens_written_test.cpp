// Run by tools/compare.sh, once before and once after a change. Writes what each registered screen shows to the folder
// $FOLDER: its texts and the names of its pictures, with their areas, after opening and after a tap on each control;
// and a picture of the opened screen.
#include <cstdlib>

#include "engine/base/files.h"
#include "engine/draw/armature.h"
#include "tests/driver/screens.h"

namespace {

using loops::Screens;

TEST_P(Screens, DISABLED_WriteTheirTextsAndPictures) {
  const char* const folder = std::getenv("FOLDER");
  ASSERT_TRUE(folder) << "FOLDER has to name the folder for the files";
  const std::string name = GetParam()->feature() + ", " + GetParam()->name();
  std::string written;
  const auto write = [&](const std::string& when) {
    written += when + "\n";
    for (const Node* node : seen::all()) {
      const std::string shown = shownOn(*node);
      if (shown.empty() && !node->hasPicture()) continue;
      const Rect area = seen::area(*node);
      written += formatted("  %s \"%s\" at %.0f, %.0f, %.0f x %.0f: %s\n", seen::className(*node), node->name(), area.x,
                           area.y, area.width, area.height, shown);
    }
  };
  files::makeFolder(formatted("%s/texts", folder));
  files::makeFolder(formatted("%s/pictures", folder));
  net().setSlow("kq/story/story.zip", 1000000);  // stays open: unpacking takes as long as the machine needs
  open();
  write("after opening");
  for (Node* node : seen::all())
    if (as<Particles>(node)) node->setVisible(false);  // particles fly differently in each run
  picture(formatted("%s/pictures/%s.png", folder, name));
  const size_t count = tappable().size();
  for (size_t i = 0; i < count; ++i) {
    open();
    const std::vector<Node*> controls = tappable();
    if (i >= controls.size()) break;
    const std::string control = seen::describe(*controls[i]);
    tapAt(seen::area(*controls[i]).middle());
    step(1);
    write("after a tap on " + control);
  }
  EXPECT_TRUE(files::writePath(formatted("%s/texts/%s.txt", folder, name), written));
}

}  // namespace
