/*
 * Describes two point shops as constant data and opens both through one page class, which gets all
 * its behaviour from ShopPage and its differences from the ShopKind it is given.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr int kChargeCredit = 1067, kConsumeCredit = 1068;  // ids of the items that stand for the points

// The mall type is also the number at the end of the door's name below. Texts are given as a
// lookup function with a key.
constexpr ShopKind kNationalChargeShop{.mallType = 21,
                                       .coin = Currency::RechargePoint,
                                       .balance = {texts::activity, "activity_nationalday_credit0"},
                                       .currencyItem = kChargeCredit,
                                       .countdown = {texts::activity, "lefttime"},
                                       .price = {texts::worldrank, "nc_credit1"},
                                       .priceX = ShopKind::kInText,
                                       .limitByType = true,
                                       .opensPackages = true};
// Matches the shop above in layout and limits, but spends the other points and also sets a text
// for closed.
constexpr ShopKind kNationalConsumeShop{.mallType = 22,
                                        .coin = Currency::ConsumePoint,
                                        .balance = {texts::activity, "activity_nationalday_credit1"},
                                        .currencyItem = kConsumeCredit,
                                        .countdown = {texts::activity, "lefttime"},
                                        .closed = {texts::activity, "close_8"},
                                        .price = {texts::worldrank, "nc_credit2"},
                                        .priceX = ShopKind::kInText,
                                        .limitByType = true,
                                        .opensPackages = true};

// Adds nothing to ShopPage but a type of its own, so both shops are the same class at run time.
struct NationalDayStoreLayer : ShopPage {
  using ShopPage::ShopPage;
};

// The id passed to a door is ignored, because the kind alone decides what the shop shows. The
// panels open these doors by name, so a new name here needs the same change in their kinds.
const Door nationalStores[] = {
    {"NationalDayStoreLayer21", [](int) { return make<NationalDayStoreLayer>(kNationalChargeShop); }},
    {"NationalDayStoreLayer22", [](int) { return make<NationalDayStoreLayer>(kNationalConsumeShop); }}};

}  // namespace
