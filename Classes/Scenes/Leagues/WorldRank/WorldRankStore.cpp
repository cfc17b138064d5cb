#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Shops/Store/ShopPage.h"
#include "Scenes/Start/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"

namespace {

constexpr ShopKind kRankShop{.mallType = 1,
                             .balance = {texts::worldrank, "CurJifen"},
                             .coin = Currency::Score,
                             .price = {texts::worldrank, "JifenPrice"},
                             .origin = "3-3",
                             .quantity = ActivityComForGiftPop::WorldRank,
                             .privilege = true,
                             .bought = "worldrankupdatejifeng",
                             .held = [] { return user().teamInfo.getScore(); },
                             .keep = [](int left) { user().teamInfo.setScore(left); }};

class WorldRankStore : public ShopPage {
 public:
  WorldRankStore() : ShopPage(kRankShop) {}

 private:
  void onGetMallGoodsListCb(MallModel& model) override {
    ShopPage::onGetMallGoodsListCb(model);
    NewbieHelper::getInstance()->checkHelpStep(14, 5, {65, barButtonY()});
  }
};

const Door rankShopDoor{"WorldRankStore", [](int) { return make<WorldRankStore>(); }};

}  // namespace
