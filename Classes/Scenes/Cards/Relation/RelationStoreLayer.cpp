// The shop for relation debris.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Shops/Store/ShopPage.h"
#include "Util/Team/UserData.h"

namespace {

constexpr ShopKind kRelationShop{.mallType = 8,
                                 .balance = {texts::reinforce, "relationdebris1"},
                                 .price = {texts::reinforce, "relationdebrisprice"},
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
