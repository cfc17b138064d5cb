#pragma once
#include "Data/Records/PlayerInstanceVo.h"

class Widget;

// The row of one of the club's players. One who is away lies under the cover "away", and his row takes no taps.
void showOwnedPlayer(Widget& row, PlayerInstanceVo& player);
void openOwnedPlayer(long long id);
