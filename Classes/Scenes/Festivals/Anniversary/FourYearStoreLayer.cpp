#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Shops/Store/ShopPage.h"

namespace {

constexpr ShopKind kFourYearShop{.mallType = 23,
                                 .coin = Currency::AnniversaryBadge,
                                 .balance = {texts::match, "znhz"},
                                 .countdown = {texts::match, "lefttime"},
                                 .closed = {texts::activity, "close_5"},
                                 .price = {texts::worldrank, "znhz"},
                                 .priceX = ShopKind::kInText,
                                 .limitByType = true,
                                 .opensPackages = true,
                                 .oneByOne = true};

class FourYearStoreLayer : public ShopPage {
 public:
  FourYearStoreLayer() : ShopPage(kFourYearShop) {}

 private:
  void refused(const MallModel& answer) override { showGainFailure(answer); }
};

const Door fourYearShopDoor{"FourYearStoreLayer", [](int) { return make<FourYearStoreLayer>(); }};

}  // namespace
