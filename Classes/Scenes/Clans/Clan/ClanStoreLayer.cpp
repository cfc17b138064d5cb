/*
 * Describes the clan's shop to the common shop page by its kind, coin and texts, and registers a
 * door under the layer's name. The door ignores its int argument and makes a new layer each time.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kClanShop{.mallType = 20,
                             .coin = Currency::ClanContribution,
                             .balance = {texts::clanNew, "gxstr"},
                             .price = {texts::worldrank, "gongxianPrice"},
                             .marksVisit = true};

struct ClanStoreLayer : ShopPage {
  ClanStoreLayer() : ShopPage(kClanShop) {}
};

const Door clanShopDoor{"ClanStoreLayer", [](int) { return make<ClanStoreLayer>(); }};

}  // namespace
