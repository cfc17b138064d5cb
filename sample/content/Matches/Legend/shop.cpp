/*
 * Declares the legend shop, built by name in its hub, and the reset pop, which PopStage opens
 * through a lambda.
 */
#include "Control/Hubs.h"
#include "Scenes/Matches/Legend/LegendResetPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen legendShopScreens[] = {
    {"legend shop", +[] { return makeInHub("MatchesLegendStoreLayer"); }},
    {"legend shop reset", +[] { return make<PopStage>([] { LegendResetPop::show(50, {}); }); }}};

}  // namespace
