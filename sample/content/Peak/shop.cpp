/*
 * Declares the peak shop, which is NewStoreLayer made with its Peak kind.
 */
#include "Scenes/Store/NewStoreLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen peakShopScreen{"peak shop", +[] { return make<NewStoreLayer>(NewStoreLayer::Peak); }};

}  // namespace
