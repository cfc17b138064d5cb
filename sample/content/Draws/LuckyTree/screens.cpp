/*
 * Opens the lucky tree by door name with number 5302.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen luckyTreeScreen{"lucky tree", +[] { return makeScreen("LuckyTreeLayer", 5302); }};
