/*
 * Registers a shop page under the name "NewMatchesHaomenStore". The page adds no behaviour of its
 * own: what sets this shop apart is the table kHaomenShop, which it hands to ShopPage. The door
 * makes a new page for each call and ignores the number passed.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kHaomenShop{.mallType = 3,
                               .coin = Currency::Prestige,
                               .balance = {texts::worldrank, "curshengwang"},
                               .purse = &TeamInfoVo::mPrestige,
                               .price = {texts::worldrank, "shengwangPrice"},
                               .origin = "3-5",
                               .opensPackages = true,
                               .privilege = true};

struct NewMatchesHaomenStore : ShopPage {
  NewMatchesHaomenStore() : ShopPage(kHaomenShop) {}
};

const Door haomenShopDoor{"NewMatchesHaomenStore", [](int) { return make<NewMatchesHaomenStore>(); }};

}  // namespace
