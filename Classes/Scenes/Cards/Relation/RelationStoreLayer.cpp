// The shop for relation debris.
#include "Control/Doors.h"
#include "Scenes/Shops/Store/ShopPage.h"
#include "Util/Team/UserData.h"

namespace {

constexpr ShopKind kRelationShop{.mallType = 8,
                                 .balance = {"reinforce.xml", "relationdebris1"},
                                 .price = {"reinforce.xml", "relationdebrisprice"},
                                 .priceX = ShopKind::kBehindText,
                                 .origin = "3-7",
                                 .quantity = ActivityComForGiftPop::Relation,
                                 .unpacks = true,
                                 .keep = [](int left) { user().teamInfo.setScore(left); }};

struct RelationStoreLayer : ShopPage {
  RelationStoreLayer() : ShopPage(kRelationShop) {}
};

const Door relationShop{"RelationStoreLayer", [](int) { return make<RelationStoreLayer>(); }};

}  // namespace
