/*
 * Goes through the registered screens in order of name, logs in anew for each, opens it, lets it
 * settle and saves a picture. The first picture that cannot be written ends the tour.
 */
#include "sample/world/tour.h"

#include <algorithm>
#include <cstdio>
#include <thread>

#include "Net/HttpManager.h"
#include "engine/base/files.h"
#include "engine/base/mainthread.h"
#include "engine/draw/canvas.h"
#include "engine/scene/stage.h"
#include "sample/world/player.h"
#include "sample/world/screen.h"

namespace sample {
namespace {

// Two seconds, so that everything has moved in; answers get the real time that they need.
void settle() {
  // The 2000 waits are shared by all 120 frames, so an answer that never comes cannot hold up each
  // frame anew.
  for (int frame = 0, waits = 0; frame < 120; ++frame) {
    stage::step(1 / 60.0f);
    for (; HttpManager::getInstance()->waiting() > 0 && waits < 2000; ++waits) {
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      runWaitingOnMain();
    }
  }
}

}  // namespace

bool tour(const std::string& folder, const std::string& world, const std::string& server) {
  files::makeFolder(folder);
  int number = 0;
  for (const Screen* screen : Screen::all()) {
    std::string file = folder + "/" + screen->name() + ".png";
    // Only the part behind the folder changes: "kit hub" becomes "kit-hub.png", and spaces in the
    // folder's own name stay.
    std::replace(file.begin() + static_cast<long>(folder.size()) + 1, file.end(), ' ', '-');
    const Ref<Object> login = logIn(world, server + "game/");  // the login's own screens forget who plays
    // The answer to the login fills the team state, so it must arrive before the screen is made.
    settle();
    stage::run(screen->open());
    settle();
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
