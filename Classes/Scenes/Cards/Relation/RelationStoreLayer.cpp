// The shop for relation debris.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kRelationShop{.mallType = 8,
                                 .balance = {texts::reinforce, "relationdebris1"},
                                 .price = {texts::reinforce, "relationdebrisprice"},
                                 .priceX = ShopKind::kBehindText,
                                 .origin = "3-7"};

// Adds only the settings above; the page itself is ShopPage's work.
struct RelationStoreLayer : ShopPage {
  RelationStoreLayer() : ShopPage(kRelationShop) {}
};

// Ties the screen's name to its maker, so other code can open the shop by name. The number passed
// in is not used.
const Door relationShop{"RelationStoreLayer", [](int) { return make<RelationStoreLayer>(); }};

}  // namespace
