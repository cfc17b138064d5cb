/*
 * Opens every listed screen in turn, lets it run, draws it and saves a picture named after it; the
 * first picture that can't be written ends the tour.
 */
#include "sample/common/tour.h"

#include <algorithm>
#include <cstdio>

#include "engine/base/files.h"
#include "engine/draw/canvas.h"
#include "engine/scene/stage.h"
#include "sample/common/screen.h"

namespace sample {

bool tour(const std::string& folder) {
  constexpr int kFrames = 120;  // two seconds, so that everything has moved in
  files::makeFolder(folder);
  int number = 0;
  for (const Screen* screen : Screen::all()) {
    std::string file = folder + "/" + screen->name() + ".png";
    // The replacement starts after the slash, so spaces in the folder's own path stay: "activity
    // vip" becomes "activity-vip.png".
    std::replace(file.begin() + static_cast<long>(folder.size()) + 1, file.end(), ' ', '-');
    stage::run(screen->open());
    for (int i = 0; i < kFrames; ++i) stage::step(1 / 60.0f);
    stage::draw();
    if (!graphics::savePng(file)) {
      std::fprintf(stderr, "cannot write %s\n", file.c_str());
      return false;
    }
    std::printf("%d of %zu: %s\n", ++number, Screen::all().size(), file.c_str());
  }
  return true;
}

}  // namespace sample
