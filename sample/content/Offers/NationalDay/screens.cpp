#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen nationalDayScreens[] = {
    {"national day", +[] { return makeScreen("ActivityNationalDayLayer", 5236); }},
    {"national day recharging", +[] { return makeScreen("ActivityNationalDayCharge85", 5285); }},
    {"national day spending", +[] { return makeScreen("ActivityNationalDayCharge86", 5286); }},
    {"national day recharge shop", +[] { return makeScreen("NewStoreLayer", 1003); }},
    {"national day spending shop", +[] { return makeScreen("NewStoreLayer", 1004); }}};
