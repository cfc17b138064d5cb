// The shop for activity coins.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Shops/Store/ShopPage.h"

namespace {

constexpr ShopKind kActiveShop{.mallType = 25,
                               .balance = {texts::match, "hyb"},
                               .coin = Currency::ActivePoint,
                               .price = {texts::worldrank, "hyb"},
                               .priceX = 200,
                               .origin = "3-4",
                               .limitByType = true,
                               .opensPackages = true,
                               .quantity = ActivityComForGiftPop::Active};

struct ActiveStoreLayer : ShopPage {
  ActiveStoreLayer() : ShopPage(kActiveShop) {}
};

const Door activeShop{"ActiveStoreLayer", [](int) { return make<ActiveStoreLayer>(); }};

}  // namespace
