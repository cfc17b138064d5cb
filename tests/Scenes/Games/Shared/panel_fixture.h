#pragma once
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// A game, reached by taps from the home screen through the icons of a hub.
class GamePanelTest : public HomeTest {
 protected:
  void enterPanel(const char* hub, int tag) {
    constexpr int kMostDrags = 40;
    const std::string icon = formatted("activityicon %d", tag);
    openHome();
    press(hub);
    for (int i = 0; i < kMostDrags && !canTap(icon); ++i) drag("icons", {-250, 0});
    pressAndWait(icon, 1);
  }
};
