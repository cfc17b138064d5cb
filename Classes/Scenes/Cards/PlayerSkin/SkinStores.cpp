/*
 * Sells the goods of one mall type in two forms. The tab leaves its rows to ShopPage, while the
 * screen of its own holds a page that builds each row itself and posts a notification after a
 * purchase. The doors at the end tie a name to the making of each form.
 */
#include "Scenes/Cards/PlayerSkin/SkinStores.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Shop/ShopRow.h"

namespace {

constexpr int kSkinMall = 17;
constexpr TextKey kSkinBalance{texts::worldrank, "universalDebris"};

constexpr ShopKind kSkinTab{.mallType = kSkinMall,
                            .balance = kSkinBalance,
                            .currencyItem = item::kUniversalDebris,
                            .price = {texts::worldrank, "xhwnsp"},
                            .marksVisit = true};
constexpr ShopKind kSkinScreen{.mallType = kSkinMall, .alone = true, .balance = kSkinBalance, .oneByOne = true};

class SkinScreenGoods : public ShopPage {
 public:
  SkinScreenGoods() : ShopPage(kSkinScreen) {}

 private:
  void fillRow(ShopRow& row) override {
    row.addIcon(kSkinScreen.origin, {}, false);
    addText(row, row.goods().getName(), {118, 80}, {.size = 22});
    addText(row, texts::worldrank("jiage2", row.goods().getPrice()), {118, 40});
    row.addLimit(false);
    row.addBuyButton({this, &SkinScreenGoods::goumaiCallback});
    row.addHotBadge();
  }

  // The base class deals with the answer before the notification goes out. The posted value is the
  // goods id, not the number bought, although the notification's name ends in "Num".
  void bought(MallGoodsVo& goods, int count, const MallModel& answer) override {
    ShopPage::bought(goods, count, answer);
    notifications::post("PlayerSkinLayerUpdateNum", goods.getGoodsId());
  }
};

// Doors are static objects, so the lambdas put off making a page until a door is used.
const Door skinTabDoor{"SkinStoreLayer", [](int) { return make<SkinStoreLayer>(); }};
const Door skinStoreDoor{"PlayerSkinStoreLayer", [](int) { return make<PlayerSkinStoreLayer>(); }};

}  // namespace

SkinStoreLayer::SkinStoreLayer() : ShopPage(kSkinTab) {}

bool PlayerSkinStoreLayer::init() {
  setUp("", "pifusc");
  add(make<SkinScreenGoods>());
  return true;
}
