/*
 * Opens the shared shop page with the arena's settings, such as its coin and its texts for balance
 * and price. The door registers it under the name that PeakLayer uses to open it.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kPeakShop{.mallType = 9,
                             .coin = Currency::PeakPoint,
                             .balance = {texts::match, "peakstr3"},
                             .price = {texts::worldrank, "JifenPrice"},
                             .origin = "3-4",
                             .opensPackages = true};

struct PeakStoreLayer : ShopPage {
  PeakStoreLayer() : ShopPage(kPeakShop) {}
};

const Door peakShopDoor{"PeakStoreLayer", [](int) { return make<PeakStoreLayer>(); }};

}  // namespace
