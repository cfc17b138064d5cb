#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Shops/Store/ShopPage.h"

namespace {

constexpr ShopKind kClanShop{.mallType = 20,
                             .balance = {texts::clanNew, "gxstr"},
                             .coin = Currency::ClanContribution,
                             .price = {texts::worldrank, "gongxianPrice"},
                             .quantity = ActivityComForGiftPop::Clan,
                             .unpacks = true,
                             .marksVisit = true};

struct ClanStoreLayer : ShopPage {
  ClanStoreLayer() : ShopPage(kClanShop) {}
};

const Door clanShopDoor{"ClanStoreLayer", [](int) { return make<ClanStoreLayer>(); }};

}  // namespace
