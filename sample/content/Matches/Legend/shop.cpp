#include "Scenes/Matches/Legend/LegendResetPop.h"
#include "Scenes/Shops/Store/NewStoreLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

const Screen legendShopScreens[] = {
    {"legend shop", +[] { return make<NewStoreLayer>(NewStoreLayer::Legend); }},
    {"legend shop reset", +[] { return make<PopStage>([] { LegendResetPop::show(50); }); }}};

}  // namespace
