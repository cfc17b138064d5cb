/*
 * Lists three screens, made by name with the numbers 5256, 16 and 18.
 */
#include "Control/Doors.h"
#include "sample/world/screen.h"

static const Screen kTreasureScreens[] = {
    {"treasure map", +[] { return makeScreen("TreasureLayer", 5256); }},
    {"treasure shop", +[] { return makeScreen("TreasureStoreLayer", 16); }},
    {"treasure star mall", +[] { return makeScreen("StarMallStoreLayer", 18); }},
};
