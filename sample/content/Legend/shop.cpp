/*
 * Lists the legend shop, a store layer opened on its Legend section, and its reset pop, shown with
 * 50 on a PopStage.
 */
#include "Scenes/Legend/LegendResetPop.h"
#include "Scenes/Store/NewStoreLayer.h"
#include "sample/content/Common/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen legendShopScreens[] = {
    {"legend shop", +[] { return make<NewStoreLayer>(NewStoreLayer::Legend); }},
    {"legend shop reset", +[] { return make<PopStage>([] { LegendResetPop::show(50); }); }}};

}  // namespace
