// Writes what the registered screens show, so that it can be compared before and after a change: docs/working.md.
#include <cstdlib>

#include "engine/base/files.h"
#include "tests/driver/screens.h"

namespace {

using loops::Screens;

TEST_P(Screens, DISABLED_WriteTheirTextsAndPictures) {
  const char* const folder = std::getenv("FOLDER");
  ASSERT_TRUE(folder) << "FOLDER has to name the folder for the files";
  std::string written;
  const auto write = [&](const std::string& when) {
    written += when + "\n";
    for (const Node* node : seen::all())
      if (const std::string shown = shownOn(*node); !shown.empty())
        written += formatted("  %s \"%s\": %s\n", seen::className(*node), node->name(), shown);
  };
  open();
  write("after opening");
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
  files::makeFolder(folder);
  EXPECT_TRUE(files::writePath(formatted("%s/%s, %s.txt", folder, GetParam()->feature(), GetParam()->name()), written));
}

}  // namespace
