#include "Control/Doors.h"
#include "Scenes/Shops/Store/ShopPage.h"

namespace {

// The contribution is kept by the server alone.
constexpr ShopKind kSocietyShop{.mallType = 6,
                                .balance = {"society.xml", "keyonggongxian"},
                                .price = {"worldrank.xml", "gongxianPrice"},
                                .origin = "3-6",
                                .opensPackages = true,
                                .quantity = ActivityComForGiftPop::Society};

struct SocietyStoreLayer : ShopPage {
  SocietyStoreLayer() : ShopPage(kSocietyShop) {}
};

const Door societyShopDoor{"SocietyStoreLayer", [](int) { return make<SocietyStoreLayer>(); }};

}  // namespace
