/*
 * Declares the national day pages and their two shops. Pages go through makeScreen with a full
 * activity number, while shops go through makeInHub by name alone.
 */
#include "Control/Hubs.h"
#include "sample/world/screen.h"

static const Screen nationalDayScreens[] = {
    {"national day", +[] { return makeScreen("ActivityNationalDayLayer", 5236); }},
    {"national day recharging", +[] { return makeScreen("ActivityNationalDayCharge85", 5285); }},
    {"national day spending", +[] { return makeScreen("ActivityNationalDayCharge86", 5286); }},
    {"national day recharge shop", +[] { return makeInHub("NationalDayStoreLayer21"); }},
    {"national day spending shop", +[] { return makeInHub("NationalDayStoreLayer22"); }}};
