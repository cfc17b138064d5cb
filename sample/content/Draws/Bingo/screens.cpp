/*
 * Opens the bingo layer by door name with number 5411.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kBingo{"bingo", +[] { return makeScreen("LuxuryBingoLayer", 5411); }};
