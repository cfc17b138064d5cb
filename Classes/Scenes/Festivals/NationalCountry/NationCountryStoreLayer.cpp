// The shop for the points that a club wins for the country that it supports.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"

namespace {

constexpr ShopKind kNationCountryShop{.mallType = 26,
                                      .coin = Currency::NationalCountryPoint,
                                      .balance = {texts::match, "zwlb"},
                                      .price = {texts::worldrank, "zwlb"},
                                      .limitByType = true,
                                      .opensPackages = true};

struct NationCountryStoreLayer : ShopPage {
  NationCountryStoreLayer() : ShopPage(kNationCountryShop) {}
};

const Door nationCountryShop{"NationCountryStoreLayer", [](int) { return make<NationCountryStoreLayer>(); }};

}  // namespace
