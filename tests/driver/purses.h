#pragma once
#include <map>

#include "tests/driver/game_test.h"

// Taps there. What that costs in diamonds could be read before, a second tap at once costs nothing, and afterwards the
// game knows as well as the server what the club has.
void tapAsBuyer(GameTest& game, Vec place);

// How many of an item the club has, by all that the screen shows beside the item's picture. Only large numbers are
// taken for that: the others are prices and prizes.
constexpr int kManyItems = 8900;
std::map<int, int> countsOfItems();
