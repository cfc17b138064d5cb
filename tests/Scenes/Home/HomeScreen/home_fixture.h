#pragma once
#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

// The home screen of the sample's club.
class HomeTest : public GameTest {
 protected:
  void openHome() {
    for (const Screen* screen : Screen::all())
      if (screen->name() == "home") stage::run(screen->open());
    step(1);
  }
};
