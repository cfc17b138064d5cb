#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

// Only the server knows the player's contribution, so there is no "coin" here.
constexpr ShopKind kSocietyShop{.mallType = 6,
                                .balance = {texts::society, "keyonggongxian"},
                                .price = {texts::worldrank, "gongxianPrice"},
                                .origin = "3-6",
                                .opensPackages = true};

struct SocietyStoreLayer : ShopPage {
  SocietyStoreLayer() : ShopPage(kSocietyShop) {}
};

const Door societyShopDoor{"SocietyStoreLayer", [](int) { return make<SocietyStoreLayer>(); }};

}  // namespace
