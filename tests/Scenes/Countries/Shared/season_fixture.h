#pragma once
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

// The hub of the world-cup season, from which the veteran enters its events.
struct SeasonWalk : GameTest {
  void enter(const std::string& prepare, const char* screen = "WorldCupLayer") {
    playAs(Account::Veteran, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen(screen);
    step(0.5f);
  }
  void enterEvent(const char* entrance, const std::string& prepare) {
    SeasonWalk::enter(prepare);
    press(entrance);
  }
};
