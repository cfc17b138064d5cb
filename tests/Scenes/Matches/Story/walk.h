#pragma once
#include <stdexcept>

#include "Control/Doors.h"
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

// A walk through a campaign that is opened over the home screen.
class CampaignWalk : public GameTest {
 protected:
  void goHome() {
    stage::run(GmHomeScene::scene());
    step(2);
    if (has("close")) tap("close");  // the news
    step(1);
  }
  void open(const char* screen) {  // a screen that no control leads to
    goHome();
    openScreen(screen);
    step(1);
  }
  float pace() const override { return 0.6f; }
  // Returns a part of "whole", even if it is scrolled out of view.
  Widget* part(const std::string& whole, const char* name) {
    Widget* found = stage::running()->find<Widget>(whole);
    if (!found) throw std::runtime_error("there is no " + whole);
    return found->get(name);
  }
  void watchMatch() {
    ASSERT_TRUE(waitFor("tiaoguo000", 15));
    ASSERT_TRUE(waitFor("result jieshu000", 100));
    step(2);
    tap("result jieshu000");
  }
};
