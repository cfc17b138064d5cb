// The shop of the slot machine.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Common/Shop/ShopPage.h"
#include "Scenes/Common/Shop/ShopRow.h"

namespace {

// The balance uses the same text as the fruit points on the game page, since these are what the
// goods cost.
constexpr ShopKind kFruitShop{.mallType = 7,
                              .balance = {texts::activity, "xianyouguodian"},
                              .balanceX = 20,
                              .countdown = {texts::store, "lefttime"},
                              .closed = {texts::activity, "close_1"},
                              .oneByOne = true,
                              .asksAgain = true};

class ActivitySlotMachineStoreLayer : public ShopPage {
 public:
  ActivitySlotMachineStoreLayer() : ShopPage(kFruitShop) {}

 private:
  // A discount price above 0 replaces the normal price, and brings its own badge and a timer;
  // goods without one get the hot badge. Goods that need no pieces end here, without the label
  // that sets the held number against the needed one.
  void fillRow(ShopRow& row) override {
    constexpr float kLow = 35;
    const MallGoodsVo& goods = row.goods();
    const bool discounted = goods.getDiscountPrice() > 0;
    row.addIcon(kFruitShop.origin);
    addText(row, goods.getName(), {118, 80}, {.size = 22});
    addText(row,
            discounted ? texts::activity("slottext3", goods.getDiscountPrice())
                       : texts::activity("slottext1", goods.getPrice()),
            {118, kLow});
    row.addLimit(true, {352, kLow});
    discounted ? row.addDiscountBadge() : row.addHotBadge();
    if (discounted) addDiscountTimer(row);
    auto* buy = row.addBuyButton({this, &ActivitySlotMachineStoreLayer::goumaiCallback});
    buy->setPosition(555, row.height() / 2 - 5);
    if (goods.getNeedNum() < 1) return;
    const auto held = make<PropertyNumLabel>(goods.getDebrisNum(), goods.getNeedNum());
    // Centres the label on x = 345: at a width of 60 it begins at 315.
    row.add(held, 345 - held->width() / 2, kLow);
  }
};

// The name must match the one that the slot machine's storeCallback passes to openScreen. The id
// is ignored, as the shop takes none.
const Door fruitShopDoor{"ActivitySlotMachineStoreLayer", [](int) { return make<ActivitySlotMachineStoreLayer>(); }};

}  // namespace
