/*
 * Sets up a shop page for mall type 12, paid in StarMallPoint. The behaviour comes from ShopPage
 * and the differences are all in kNewStarShop, so a change to this shop is made there. The door
 * ignores the id it is given.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kNewStarShop{.mallType = 12,
                                .coin = Currency::StarMallPoint,
                                .balance = {texts::activity, "juxing"},
                                .countdown = {texts::activity, "lefttime"},
                                .closed = {texts::activity, "close_4"},
                                .price = {texts::worldrank, "juxingPrice"},
                                .origin = "5",
                                .opensPackages = true,
                                .oneByOne = true};

struct NewServerStarStoreLayer : ShopPage {
  NewServerStarStoreLayer() : ShopPage(kNewStarShop) {}
};

const Door newStarShopDoor{"NewServerStarStoreLayer", [](int) { return make<NewServerStarStoreLayer>(); }};

}  // namespace
