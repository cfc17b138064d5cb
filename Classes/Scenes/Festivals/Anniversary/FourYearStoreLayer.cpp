/*
 * Sets up the anniversary's shop as a plain ShopPage: the constants choose its goods, currency,
 * texts and rules, and the page does all the work.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kFourYearShop{.mallType = 23,
                                 .coin = Currency::AnniversaryBadge,
                                 .balance = {texts::match, "znhz"},
                                 .countdown = {texts::match, "lefttime"},
                                 .closed = {texts::activity, "close_5"},
                                 .price = {texts::worldrank, "znhz"},
                                 .priceX = ShopKind::kInText,
                                 .limitByType = true,
                                 .opensPackages = true,
                                 .oneByOne = true};

struct FourYearStoreLayer : ShopPage {
  FourYearStoreLayer() : ShopPage(kFourYearShop) {}
};

// The number passed in is ignored, because kFourYearShop alone decides what the page sells.
const Door fourYearShopDoor{"FourYearStoreLayer", [](int) { return make<FourYearStoreLayer>(); }};

}  // namespace
