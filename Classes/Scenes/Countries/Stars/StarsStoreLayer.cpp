/*
 * Sets up the shop that sells for stars league coins. Its behaviour comes from ShopPage, steered
 * by the constants in kStarsShop, and the door makes a new page under the name "StarsStoreLayer",
 * ignoring the number it is given.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kStarsShop{.mallType = 14,
                              .coin = Currency::StarsLeagueCoin,
                              .balance = {texts::match, "starsProp"},
                              .countdown = {texts::match, "lefttime"},
                              .closed = {texts::activity, "close_5"},
                              .price = {texts::match, "starsProp"},
                              .priceX = ShopKind::kInText,
                              .limit = {texts::match, "dayXiangou"},
                              .opensPackages = true,
                              .oneByOne = true};

struct StarsStoreLayer : ShopPage {
  StarsStoreLayer() : ShopPage(kStarsShop) {}
};
const Door starsShopDoor{"StarsStoreLayer", [](int) { return make<StarsStoreLayer>(); }};

}  // namespace
