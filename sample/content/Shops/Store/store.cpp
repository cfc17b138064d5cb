#include "Model/Shops/Store/StoreScoutModel.h"
#include "Net/Pending.h"
#include "Scenes/Shops/Store/NewStoreLayer.h"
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
    if (children().empty()) draw_.send(this, &DrawnScout::open, &StoreScoutModel::drawDiscount);
  }

 private:
  void open() { add(make<NewStoreLayer>()); }
  Pending<StoreScoutModel> draw_;
};

void showScoutPurchase() {
  const auto goods = sampleItem(717, 100);
  Pop::show<StoreScoutPropPop>(goods);
}

const Screen storeScreens[] = {
    {"store goods", +[] { return make<NewStoreLayer>(NewStoreLayer::Goods); }},
    {"store scout", +[] { return make<NewStoreLayer>(); }},
    {"store scout drawn", +[] { return make<DrawnScout>(); }},
    {"store scout purchase", +[] { return make<PopStage>(&showScoutPurchase); }},
    {"store scout invitation", +[] { return make<PopStage>([] { StoreScoutPop::show(); }); }}};

}  // namespace
