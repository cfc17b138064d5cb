#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Shops/Store/ShopPage.h"
#include "Util/Team/UserData.h"

namespace {

constexpr ShopKind kHaomenShop{.mallType = 3,
                               .balance = {texts::worldrank, "curshengwang"},
                               .coin = Currency::Prestige,
                               .price = {texts::worldrank, "shengwangPrice"},
                               .origin = "3-5",
                               .opensPackages = true,
                               .quantity = ActivityComForGiftPop::Haomen,
                               .privilege = true,
                               .held = [] { return user().teamInfo.getPrestige(); },
                               .keep = [](int left) { user().teamInfo.setPrestige(left); }};

struct NewMatchesHaomenStore : ShopPage {
  NewMatchesHaomenStore() : ShopPage(kHaomenShop) {}
};

const Door haomenShopDoor{"NewMatchesHaomenStore", [](int) { return make<NewMatchesHaomenStore>(); }};

}  // namespace
