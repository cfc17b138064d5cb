#pragma once
#include "Data/Records/PlayerInstanceVo.h"

class Widget;

// Shows one of the club's players in a list row. If he is away, the widget "away" covers the row, and its buttons take
// no taps.
void showOwnedPlayer(Widget& row, PlayerInstanceVo& player);
void openOwnedPlayer(long long id);
