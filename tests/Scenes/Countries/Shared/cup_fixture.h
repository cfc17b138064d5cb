#pragma once
#include "Util/Team/UserData.h"
#include "tests/Scenes/Matches/Show/launches.h"

// Fixture for a cup that is entered from the veteran's home screen. The scripts play its matches.
struct CupWalk : GameTest {
  void goHome(const std::string& prepare) {
    playAs(Account::Veteran, prepare);
    Launcher::useScript();
    user().setHelpStep(100);
    showHome();
  }
  void playToTheEnd() {
    for (const char* button : {"tiaoguo000", "jieshu000"}) {
      ASSERT_TRUE(waitFor(button));
      press(button);
    }
    step(1);
  }
  void watch(const char* button) {
    press(button);
    playToTheEnd();
  }
  void turnWheel(const char* wheel, float rows) {
    drag(wheel, {0, 44 * rows});
    step(1);
  }
};
