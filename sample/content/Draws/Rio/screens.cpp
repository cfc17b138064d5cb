/*
 * Names the Rio pages as screens. Poker and its rankings must keep the same number, 5227, while
 * the two shops pass none.
 */
#include "Control/Doors.h"
#include "Scenes/Draws/Rio/RioPokerPop.h"
#include "sample/world/screen.h"

static const Screen kRio[] = {
    {"rio poker", +[] { return makeScreen("RioPokerLayer", 5227); }},
    {"rio rankings", +[] { return make<RioPokerPop>(5227); }},
    {"rio tasks", +[] { return makeScreen("RioSportLayer", 5243); }},
    {"rio shop", +[] { return makeScreen("RioStoreLayer11"); }},
    {"rio flip shop", +[] { return makeScreen("RioStoreLayer13"); }},
};
