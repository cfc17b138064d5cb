/*
 * Builds the store screens, with the scout's shop both as it is and after a draw. DrawnScout sends
 * the draw first and adds the store when the answer calls open.
 */
#include "Control/Hubs.h"
#include "Model/Shops/Store/StoreScoutModel.h"
#include "Net/Pending.h"
#include "Scenes/Shops/Store/StoreScoutPops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// The scout's shop after its discount was drawn.
class DrawnScout : public Layer {
 public:
  void onEnter() override {
    Layer::onEnter();
    // Once the store has been added the layer has a child, so entering again does not draw a
    // second time.
    if (children().empty()) draw_.send(this, &DrawnScout::open, &StoreScoutModel::drawDiscount);
  }

 private:
  void open() { add(makeScreen("NewStoreLayer")); }
  // The request belongs to the layer, so it lasts beyond onEnter while the answer is awaited.
  Pending<StoreScoutModel> draw_;
};

void showScoutPurchase() {
  const auto goods = sampleItem(717, 100);
  Pop::show<StoreScoutPropPop>(goods);
}

// The purchase and the invitation are pops, so PopStage gets a function that shows them.
const Screen storeScreens[] = {
    {"store goods", +[] { return makeInHub("StoreGoodsPanel"); }},
    {"store scout", +[] { return makeScreen("NewStoreLayer"); }},
    {"store scout drawn", +[] { return make<DrawnScout>(); }},
    {"store scout purchase", +[] { return make<PopStage>(&showScoutPurchase); }},
    {"store scout invitation", +[] { return make<PopStage>([] { StoreScoutPop::show(); }); }}};

}  // namespace
