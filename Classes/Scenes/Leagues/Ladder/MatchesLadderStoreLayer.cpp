#include "Control/Doors.h"
#include "Scenes/Shops/Store/ShopPage.h"

namespace {

constexpr ShopKind kLadderShop{.mallType = 15,
                               .balance = {"worldrank.xml", "MyTtsw"},
                               .countdown = {"worldrank.xml", "lefttime"},
                               .closed = {"activity.xml", "close_6"},
                               .price = {"worldrank.xml", "TtswPrice"},
                               .unpacks = true};

struct MatchesLadderStoreLayer : ShopPage {
  MatchesLadderStoreLayer() : ShopPage(kLadderShop) {}
};

const Door ladderShopDoor{"MatchesLadderStoreLayer", [](int) { return make<MatchesLadderStoreLayer>(); }};

}  // namespace
