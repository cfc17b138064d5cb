#include "Control/Doors.h"
#include "Scenes/Shops/Store/ShopPage.h"

namespace {

constexpr ShopKind kClanShop{.mallType = 20,
                             .balance = {"clanNew.xml", "gxstr"},
                             .coin = 32,
                             .price = {"worldrank.xml", "gongxianPrice"},
                             .quantity = ActivityComForGiftPop::Clan,
                             .unpacks = true,
                             .marksVisit = true};

struct ClanStoreLayer : ShopPage {
  ClanStoreLayer() : ShopPage(kClanShop) {}
};

const Door clanShopDoor{"ClanStoreLayer", [](int) { return make<ClanStoreLayer>(); }};

}  // namespace
