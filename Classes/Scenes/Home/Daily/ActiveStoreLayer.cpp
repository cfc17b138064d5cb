// The shop for activity coins.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

// These settings are all that distinguishes this shop; the behaviour comes from ShopPage.
constexpr ShopKind kActiveShop{.mallType = 25,
                               .coin = Currency::ActivePoint,
                               .balance = {texts::match, "hyb"},
                               .price = {texts::worldrank, "hyb"},
                               .priceX = 200,
                               .origin = "3-4",
                               .limitByType = true,
                               .opensPackages = true};

struct ActiveStoreLayer : ShopPage {
  ActiveStoreLayer() : ShopPage(kActiveShop) {}
};

// The door is registered under this name while the program's static objects are set up. Its number
// is ignored, so the shop opens the same way for each caller.
const Door activeShop{"ActiveStoreLayer", [](int) { return make<ActiveStoreLayer>(); }};

}  // namespace
