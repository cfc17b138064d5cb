#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kTreasureShops[] = {
    {"treasure shop", +[] { return makeScreen("TreasureStoreLayer", 16); }},
    {"treasure star mall", +[] { return makeScreen("StarMallStoreLayer", 18); }},
};
