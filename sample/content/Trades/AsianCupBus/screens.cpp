/*
 * Lists one screen, made by name with the number 5291.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kBus{"asian cup bus", +[] { return makeScreen("AsianCupBus", 5291); }};
