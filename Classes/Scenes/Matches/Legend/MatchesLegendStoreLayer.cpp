#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Matches/Legend/LegendResetPop.h"
#include "Scenes/Shops/Store/ShopPage.h"
#include "Util/Team/UserData.h"

namespace {

constexpr ShopKind kLegendShop{.mallType = 4,
                               .balance = {texts::worldrank, "yinji"},
                               .coin = Currency::LegendMark,
                               .price = {texts::worldrank, "yinjiprice"},
                               .quantity = ActivityComForGiftPop::Legend,
                               .unpacks = true,
                               .askReset = &LegendResetPop::show,
                               .resetConfirmed = LegendResetPop::kConfirmed,
                               .held = [] { return user().teamInfo.getYinji(); },
                               .keep = [](int left) { user().teamInfo.setYinji(left); }};

struct MatchesLegendStoreLayer : ShopPage {
  MatchesLegendStoreLayer() : ShopPage(kLegendShop) {}
};

const Door legendShopDoor{"MatchesLegendStoreLayer", [](int) { return make<MatchesLegendStoreLayer>(); }};

}  // namespace
