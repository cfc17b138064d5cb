// The shop for the score of the tactical campaign.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

// The settings that turn the general shop page into this shop. They have static storage, so they
// outlive each page built from them.
constexpr ShopKind kTacticalShop{.mallType = 24,
                                 .coin = Currency::CampaignScore,
                                 .balance = {texts::match, "tjjf"},
                                 .countdown = {texts::match, "lefttime"},
                                 .closed = {texts::activity, "close_9"},
                                 .price = {texts::worldrank, "tjjf"},
                                 .priceX = ShopKind::kInText,
                                 .limitByType = true,
                                 .opensPackages = true};

// Adds no behaviour of its own: what the page does comes from ShopPage, steered by the settings
// above.
struct TacticalStoreLayer : ShopPage {
  TacticalStoreLayer() : ShopPage(kTacticalShop) {}
};

// The number passed in is ignored; each call makes a new page.
const Door tacticalShop{"TacticalStoreLayer", [](int) { return make<TacticalStoreLayer>(); }};

}  // namespace
