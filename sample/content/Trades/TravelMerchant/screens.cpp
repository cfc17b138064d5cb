/*
 * Lists one screen, made by name with the number 5690.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kMerchant{"travelling merchant", +[] { return makeScreen("ActivityTravelBusinessmen", 5690); }};
