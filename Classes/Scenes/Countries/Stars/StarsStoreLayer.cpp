#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Shops/Store/ShopPage.h"

namespace {

constexpr ShopKind kStarsShop{.mallType = 14,
                              .coin = Currency::StarsLeagueCoin,
                              .balance = {texts::match, "starsProp"},
                              .countdown = {texts::match, "lefttime"},
                              .closed = {texts::activity, "close_5"},
                              .price = {texts::match, "starsProp"},
                              .priceX = ShopKind::kInText,
                              .limit = {texts::match, "dayXiangou"},
                              .opensPackages = true,
                              .oneByOne = true};

class StarsStoreLayer : public ShopPage {
 public:
  StarsStoreLayer() : ShopPage(kStarsShop) {}

 private:
  // The limits are told in a pop.
  void refused(const MallModel& answer) override {
    if (answer.getCode() == 4127 || answer.getCode() == 4128)
      CommonPop::show(answer.getMsg(), "");
    else
      ShopPage::refused(answer);
  }
};

const Door starsShopDoor{"StarsStoreLayer", [](int) { return make<StarsStoreLayer>(); }};

}  // namespace
