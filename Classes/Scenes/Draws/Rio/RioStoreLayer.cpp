// The shops for the score of the Rio games and of the flipped cards.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

// Differs from kFlipShop in the mall type, the currency and the texts for the balance and the
// closed shop; the other settings are the same.
constexpr ShopKind kRioShop{.mallType = 11,
                            .coin = Currency::RioGold,
                            .balance = {texts::activity, "propscore"},
                            .countdown = {texts::activity, "lefttime"},
                            .closed = {texts::activity, "close_2"},
                            .coinPrice = true,
                            .opensPackages = true};
constexpr ShopKind kFlipShop{.mallType = 13,
                             .coin = Currency::FlipScore,
                             .balance = {texts::activity, "flipscore"},
                             .countdown = {texts::activity, "lefttime"},
                             .closed = {texts::activity, "close_3"},
                             .coinPrice = true,
                             .opensPackages = true};

// Adds nothing to ShopPage: the kind given to the constructor is what tells the shops apart.
struct RioStoreLayer : ShopPage {
  using ShopPage::ShopPage;
};

// The id is ignored, since each door fixes its own kind. The number in the name equals the
// mallType of that kind.
const Door rioShops[] = {{"RioStoreLayer11", [](int) { return make<RioStoreLayer>(kRioShop); }},
                         {"RioStoreLayer13", [](int) { return make<RioStoreLayer>(kFlipShop); }}};

}  // namespace
