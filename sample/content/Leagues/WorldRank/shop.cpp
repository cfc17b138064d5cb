#include "Scenes/Shops/Store/NewStoreLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen rankShopScreen{"world rank shop", +[] { return make<NewStoreLayer>(NewStoreLayer::WorldRank); }};

}  // namespace
