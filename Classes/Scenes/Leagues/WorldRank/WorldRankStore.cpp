/*
 * Provides the shop of the world ranking, paid from the team's mScore. kRankShop describes the
 * goods, the currency and the texts to the shared ShopPage, the class adds a tutorial step after
 * the goods list has been handled, and the Door ties the page to the name it is opened by.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Shop/ShopPage.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"

namespace {

constexpr ShopKind kRankShop{.mallType = 1,
                             .coin = Currency::Score,
                             .balance = {texts::worldrank, "CurJifen"},
                             .purse = &TeamInfoVo::mScore,
                             .price = {texts::worldrank, "JifenPrice"},
                             .origin = "3-3",
                             .privilege = true,
                             .bought = "worldrankupdatejifeng"};

class WorldRankStore : public ShopPage {
 public:
  WorldRankStore() : ShopPage(kRankShop) {}

 private:
  void onGetMallGoodsListCb(MallModel& model) override {
    ShopPage::onGetMallGoodsListCb(model);
    NewbieHelper::getInstance()->checkHelpStep(lesson::kWorldRank, 5, {65, barButtonY()});
  }
};

const Door rankShopDoor{"WorldRankStore", [](int) { return make<WorldRankStore>(); }};

}  // namespace
