// The store's general shop, which sells for diamonds.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Shop/ShopPage.h"
#include "Scenes/Common/Shop/ShopRow.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

// No balance text is set, so the panel adds its own diamond label in init.
constexpr ShopKind kGoodsShop{.mallType = 2, .coin = Currency::Diamond};

// Adapts the common shop page to discounts, countdowns and limits that rise with the VIP level.
// The page calls the overrides to fill rows, price a purchase and handle its outcome.
class StoreGoodsPanel : public ShopPage {
 public:
  StoreGoodsPanel() : ShopPage(kGoodsShop) {}

  bool init() override {
    auto* diamonds = add(make<BalanceLabel>(texts::store("zuanshinum") + "%d", 20.0f, kGoodsShop.coin), 10, footY());
    diamonds->setColor({255, 255, 0});
    diamonds->setName("balance");
    return ShopPage::init();
  }

  void onEnter() override {
    ShopPage::onEnter();
    // Leaving and entering again ends the pause between reloads.
    restsUntil_ = 0;
    // The VIP level changes the limits of purchases.
    if (std::exchange(lastVip_, club().getVip()) != club().getVip()) refreshPanel(true);
    observe("updateGoodsList", &StoreGoodsPanel::refreshCb);
  }

 private:
  static const TeamInfoVo& club() { return user().teamInfo; }
  // Both conditions are needed: an activity without a discount price sells at the full price.
  static bool isDiscounted(const MallGoodsVo& goods) {
    return goods.getActivityType() >= 1 && goods.getDiscountPrice() >= 1;
  }
  // With 5 pieces allowed now and 8 at the next level, sold-out goods still wait for VIP. With 5
  // at both levels they are simply sold out.
  static bool waitsForVip(const MallGoodsVo& goods) {
    return goods.isSoldOut() && goods.getNextVipNum() > goods.getBuyCount();
  }

  void fillRow(ShopRow& row) override {
    const MallGoodsVo& goods = row.goods();
    // Goods without a finish time get no callback, so their timer does not cause a reload.
    const auto ended = goods.getFinishTime() > 0 ? Call<GoodsTimer*>(this, &StoreGoodsPanel::timerCb) : nullptr;
    row.addIcon("3-1", {this, &StoreGoodsPanel::packageCallback});
    addText(row, goods.getName(), {123, 75});
    row.addCoinPrice(kGoodsShop.coin, {123, 35}, isDiscounted(goods));
    row.addLimit(true, {320, 35});
    // The branches exclude one another: a discount hides the hot badge and the plain timer, and
    // the hot badge hides that timer.
    if (isDiscounted(goods)) {
      if (goods.getRemainingTime() > 0) row.addTimer(GoodsTimer::Discount, ended);
      if (goods.getActivityType() <= MallGoodsVo::kTimedDiscount) row.addDiscountBadge();
    } else if (goods.getHotStatus() == 1) {
      row.addHotBadge();
    } else if (goods.getTimeStatus() == 1) {
      row.addTimer(GoodsTimer::Hours, ended);
    }
    ControlButton* buy = row.addBuyButton({this, &StoreGoodsPanel::goumaiCallback});
    buy->setY(buy->position().y - 5);
    // The button must take taps although the goods are sold out, because choose then offers a
    // recharge.
    if (waitsForVip(goods)) buy->setEnabled(true);
  }

  void timerCb() { notifications::post("updateGoodsList"); }

  // Several countdowns can end at once, but the list is loaded at most every 30 seconds.
  void refreshCb() {
    // After a reload at second 1000 the rest lasts until 1030. A countdown that ends at 1010
    // therefore waits 20 seconds, or kAfterEnd if that is longer.
    const long long rest = restsUntil_ - serverNow();
    scheduleOnce(&StoreGoodsPanel::refresh, static_cast<float>(std::max<long long>(kAfterEnd, rest)));
  }
  void refresh() {
    constexpr int kRest = 30;
    restsUntil_ = serverNow() + kRest;
    askAnew();
  }

  void choose(MallGoodsVo& goods) override {
    if (!waitsForVip(goods)) return ShopPage::choose(goods);
    CsCommonPop::offerRecharge(texts::popup("buy_tili_tip", club().getVip() + 1, goods.getNextVipNum()));
  }

  // Uses the same test as the price in the row, so the two agree.
  int unitPrice(const MallGoodsVo& goods) const override {
    return isDiscounted(goods) ? goods.getDiscountPrice() : goods.getPrice();
  }

  void bought(MallGoodsVo& goods, int count, const MallModel& answer) override {
    storeDiamonds(answer.diamonds);
    if (const GoodsList unpacked = gain(goods, count); !unpacked.empty()) PropertyPop::show(unpacked);
    // The local count rises only while it is below the limit: with 3 of 5 bought, buying 2 more
    // gives 5.
    if (goods.getBoughtCount() < goods.getBuyCount()) goods.setBoughtCount(goods.getBoughtCount() + count);
  }

  void refused(const MallModel& answer) override {
    OutOfMoneyPop::show(answer.getCode(), answer.getMsg(), OutOfMoneyPop::Shop);
  }

  int lastVip_ = club().getVip();
  long long restsUntil_ = 0;
};

const Door goodsShopDoor{"StoreGoodsPanel", [](int) { return make<StoreGoodsPanel>(); }};

}  // namespace
