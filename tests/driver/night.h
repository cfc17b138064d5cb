#pragma once
#include "tests/driver/game_test.h"

// The game lies in the background for so long, and shows again what is true.
void sleepFor(GameTest& game, int minutes);
void passMidnight(GameTest& game);  // until ten minutes after it

void leapTo(GameTest& game, const std::string& local);  // both clocks, and a second more: "2026-03-04 21:00:20"
void startClock();  // the game's clock goes on with step(); it asks the server nothing
