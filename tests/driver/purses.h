#pragma once
#include <map>

#include "tests/driver/game_test.h"

// Taps at this position, and checks that the price in diamonds was visible before, that a second tap at once costs
// nothing, and that the game then has the same amounts of money as the server.
void tapAsBuyer(GameTest& game, Vec place);

// The number of each item that the club has, read from the texts beside the item's picture. Only large numbers count,
// since the others are prices and prizes.
constexpr int kManyItems = 8900;
std::map<int, int> countsOfItems();
