// The shop of the lottery, where chips are spent and bought.
#include "Control/Doors.h"
#include "Scenes/Common/Shop/ShopPage.h"
#include "Scenes/Draws/Lottery/ChipsLine.h"

namespace {

constexpr ShopKind kLotteryShop{.mallType = 5,
                                .coin = Currency::Chip,
                                .purse = &TeamInfoVo::mChips,
                                .coinPrice = true,
                                .coinPriceX = 123,
                                .coinPriceGap = 5,
                                .origin = "3-2",
                                .limitByType = true};

// ShopPage does the selling from the values in kLotteryShop. This class adds only the line with
// the balances and the button for chips, so that a player who runs short can buy more without
// leaving the shop.
class ActivityLotteryStoreLayer : public ShopPage {
 public:
  ActivityLotteryStoreLayer() : ShopPage(kLotteryShop) {}
  bool init() override {
    ShopPage::init();
    add(make<ChipsLine>(ChipsLine::Look{.fontSize = 20, .gap = 90, .diamondsX = 620}), 0, footY());
    return true;
  }
};

// The number passed to the door is ignored, since this shop has a single form.
const Door lotteryShopDoor{"ActivityLotteryStoreLayer", [](int) { return make<ActivityLotteryStoreLayer>(); }};

}  // namespace
