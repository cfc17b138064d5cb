#pragma once
#include "tests/driver/game_test.h"

// The game is in the background for this time and then returns.
void sleepFor(GameTest& game, int minutes);
void passMidnight(GameTest& game);  // until ten minutes after it

// Sets the clocks of the phone and of the game: "2026-03-04 21:00:20".
void leapTo(GameTest& game, const std::string& local);
void startClock();  // from now on the game's clock moves with step(), without any requests
