#include "Scenes/Shops/Store/NewStoreLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen haomenShopScreen{"elite club shop", +[] { return make<NewStoreLayer>(NewStoreLayer::Haomen); }};

}  // namespace
