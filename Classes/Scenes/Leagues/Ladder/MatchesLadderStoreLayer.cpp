/*
 * Sets up the ladder's shop as a ShopPage that differs only in its settings, such as the mall type
 * and the texts for balance, countdown and price, and registers it as a screen.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kLadderShop{.mallType = 15,
                               .balance = {texts::worldrank, "MyTtsw"},
                               .countdown = {texts::worldrank, "lefttime"},
                               .closed = {texts::activity, "close_6"},
                               .price = {texts::worldrank, "TtswPrice"},
                               .oneByOne = true};

struct MatchesLadderStoreLayer : ShopPage {
  MatchesLadderStoreLayer() : ShopPage(kLadderShop) {}
};

// MatchesLadderLayer::openStore() opens the shop by this name, so the two have to agree.
const Door ladderShopDoor{"MatchesLadderStoreLayer", [](int) { return make<MatchesLadderStoreLayer>(); }};

}  // namespace
