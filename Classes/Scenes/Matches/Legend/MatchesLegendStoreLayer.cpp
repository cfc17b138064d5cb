/*
 * Registers the legend shop under the name that MatchesLegendLayer opens, so both strings must
 * stay equal. ShopPage does the work from kLegendShop. Through .askReset it gets
 * LegendResetPop::show(), whose parameters therefore have to fit that field.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Shop/ShopPage.h"
#include "Scenes/Matches/Legend/LegendResetPop.h"

namespace {

constexpr ShopKind kLegendShop{.mallType = 4,
                               .coin = Currency::LegendMark,
                               .balance = {texts::worldrank, "yinji"},
                               .purse = &TeamInfoVo::mYinji,
                               .price = {texts::worldrank, "yinjiprice"},
                               .askReset = &LegendResetPop::show};

struct MatchesLegendStoreLayer : ShopPage {
  MatchesLegendStoreLayer() : ShopPage(kLegendShop) {}
};

const Door legendShopDoor{"MatchesLegendStoreLayer", [](int) { return make<MatchesLegendStoreLayer>(); }};

}  // namespace
