/*
 * Names the anniversary pages as screens. The bingo, wheel and tasks open by door name, each with
 * its own number, the shop opens in its hub, and the ranking is built directly.
 */
#include "Control/Hubs.h"
#include "Scenes/Festivals/Anniversary/AnniversaryRankLayer.h"
#include "Scenes/Festivals/Anniversary/FourYearBingoGetPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

// Wraps show so that over has a plain function to call.
static void openBingoTickets() { FourYearBingoGetPop::show(); }

static const Screen anniversaryScreens[] = {
    {"anniversary bingo", +[] { return makeScreen("FourYearBingoLayer", 5689); }},
    {"anniversary bingo tickets", &over<openBingoTickets>},
    {"anniversary wheel", +[] { return makeScreen("FourYearGiftLayer", 5688); }},
    {"anniversary tasks", +[] { return makeScreen("AnniversaryLayer", 5663); }},
    {"anniversary ranking", +[] { return make<AnniversaryRankLayer>(); }},
    {"anniversary shop", +[] { return makeInHub("FourYearStoreLayer"); }}};
