/*
 * Declares the new server pages, built by name with an activity number, and the star shop, which
 * is built in its hub.
 */
#include "Control/Hubs.h"
#include "sample/world/screen.h"

namespace {

// The rows give the short type, and the base is added here: 29 becomes 5229 and 68 becomes 5268.
// Passing a full number would add the base twice.
Ref<Layer> newServerPage(const char* door, int type) { return makeScreen(door, 5200 + type); }

const Screen newServerScreens[] = {
    {"new server gifts", +[] { return newServerPage("NewServerGiftLayer", 29); }},
    {"new server recharge", +[] { return newServerPage("NewServerRechargeLayer", 30); }},
    {"new server ranks", +[] { return newServerPage("NewServerRankLayer", 31); }},
    {"new server stars", +[] { return newServerPage("NewServerStarLayer", 32); }},
    {"new server red packet", +[] { return newServerPage("NewServerDiamondLayer", 45); }},
    {"new server level gifts", +[] { return newServerPage("ActivityLevelLayer", 35); }},
    {"new server opening gift", +[] { return newServerPage("ActivityOpeningGiftLayer", 68); }},
    {"new server star shop", +[] { return makeInHub("NewServerStarStoreLayer"); }}};

}  // namespace
