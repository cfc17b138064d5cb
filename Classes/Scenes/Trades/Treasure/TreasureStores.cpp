// The shops for the points of the treasure map and of the star mall.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

// Sets up two point shops as constant data and makes them reachable by name. Each constant is
// passed to the ShopPage base by a layer that adds nothing but a constructor, so the differences
// between the shops lie in the constants alone. The doors at the end pair a name with a function
// that makes the layer.
constexpr ShopKind kTreasureShop{.mallType = 16,
                                 .coin = Currency::TreasurePoint,
                                 .balance = {texts::worldrank, "Mybkjf"},
                                 .countdown = {texts::worldrank, "lefttime"},
                                 .closed = {texts::activity, "close_7"},
                                 .price = {texts::worldrank, "JifenPrice"},
                                 .opensPackages = true,
                                 .exchanges = true,
                                 .marksVisit = true};
// Fields that are not named here, such as exchanges and marksVisit, keep the defaults of ShopKind.
constexpr ShopKind kStarMall{.mallType = 18,
                             .coin = Currency::StarMallPoint,
                             .balance = {texts::activity, "juxing"},
                             .countdown = {texts::activity, "lefttime"},
                             .closed = {texts::activity, "close_4"},
                             .price = {texts::worldrank, "juxingPrice"},
                             .origin = "5",
                             .opensPackages = true};

struct TreasureStoreLayer : ShopPage {
  TreasureStoreLayer() : ShopPage(kTreasureShop) {}
};
struct StarMallStoreLayer : ShopPage {
  StarMallStoreLayer() : ShopPage(kStarMall) {}
};

// The number that a door passes on is ignored, since mallType is already fixed in the constant.
const Door treasureShop{"TreasureStoreLayer", [](int) { return make<TreasureStoreLayer>(); }};
const Door starMall{"StarMallStoreLayer", [](int) { return make<StarMallStoreLayer>(); }};

}  // namespace
