/*
 * Builds the euro cup shop on top of ShopPage and adds a countdown and a button for the rules.
 * requestGoods asks for the list, and onGoodsCb passes it to the page, stores the score and sets
 * the countdown, which in turn is given requestGoods as its follow-up. A purchase runs from choose
 * to onBuyCb, which depends on ordered_ to know what was asked for.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Model/Countries/EuroCup/CsStoreModel.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Shop/ShopPage.h"
#include "Scenes/Common/Shop/ShopRow.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr ShopKind kEuroShop{.mallType = 10,
                             .coin = Currency::EuroCupScore,
                             .balance = {texts::cseurocup, "storejifen"},
                             .price = {texts::cseurocup, "storeprice"},
                             .priceX = ShopKind::kInText,
                             .origin = "0-0"};

// The shop of the euro cup, which has requests of its own. The response to a purchase lacks the club's new score. The
// shop computes it until the goods, which are loaded again, bring the real value.
class CsStoreLayer : public ShopPage {
 public:
  CsStoreLayer() : ShopPage(kEuroShop) {}
  bool init() override;

 private:
  void requestGoods() override { request_.send(this, &CsStoreLayer::onGoodsCb, &CsStoreModel::getMallGoodsList); }
  void onGoodsCb(CsStoreModel& model);
  void updateTime(const CsStoreModel& model);
  void fillRow(ShopRow& row) override;
  void choose(MallGoodsVo& goods) override;
  void onBuyCb(CsStoreModel& model);
  void guizeBtnCallback() { CommonRulePop::show(6); }

  // A reference of its own keeps the ordered goods alive until the answer, even if a newly loaded
  // list replaces the one they came from.
  Ref<MallGoodsVo> ordered_;
  int score_ = 0;
  CommonTimer* countdown_ = nullptr;
  Pending<CsStoreModel> request_;
};

bool CsStoreLayer::init() {
  constexpr Color kYellow{255, 255, 0};
  if (!ShopPage::init()) return false;
  add(make<Sprite>("cseu_store_title.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop())->setAnchor(0.5f, 1);
  countdown_ = add(make<CommonTimer>(), width() - 130, footY());
  countdown_->setColor(kYellow);
  countdown_->thenAsk({this, &CsStoreLayer::requestGoods});
  auto* rules = add(GmControl::createImageButton("btn_text_sm.png", {this, &CsStoreLayer::guizeBtnCallback}),
                    Vec{560, barButtonY()}, 101);
  rules->setName("rules");
  return true;
}

void CsStoreLayer::onGoodsCb(CsStoreModel& model) {
  // After a failure the goods, the score and the countdown stay as they were.
  if (CommonTip::showFailure(model)) return;
  setGoods(model.goodsDic);
  updateScore(score_ = model.getEuropeScore());
  updateTime(model);
}

// For any other status the countdown stays as it is.
void CsStoreLayer::updateTime(const CsStoreModel& model) {
  if (model.getStatus() == CsStoreModel::NoCountdown) countdown_->reset();
  if (model.getStatus() != CsStoreModel::Counts) return;
  countdown_->setCustomFormat(texts::match("peakstr7"), CommonTimer::HoursMinutesSeconds);
  // Without a positive remaining time only the format changes.
  if (model.getRemainTime() > 0) countdown_->setLeftTime(model.getRemainTime());
}

// An entry without a limit counts as sold out.
void CsStoreLayer::fillRow(ShopRow& row) {
  const MallGoodsVo& entry = row.goods();
  const int limit = entry.getBuyCount(), bought = entry.getBoughtCount();
  row.addIcon(kEuroShop.origin);
  addText(row, entry.getName(), {118, 80}, {.size = 22});
  row.addPrice(kEuroShop.price, kEuroShop.priceX);
  // Players show just the limit, other goods the number bought and the limit. With a limit of 0
  // there is no text.
  if (limit > 0)
    addText(row,
            entry.getType() == goods::kPlayer ? texts::cseurocup("storebuycoun", limit)
                                              : texts::cseurocup("storedaylimtcoun", bought, limit),
            {320, 40})
        ->setName("limit");
  row.addHotBadge();
  // With a limit of 3 and 2 bought the button works. After one more purchase 3 > 3 fails, and the
  // refilled row gets a disabled button.
  row.addBuyButton({this, &CsStoreLayer::goumaiCallback})->setEnabled(limit > bought);
}

void CsStoreLayer::choose(MallGoodsVo& goods) {
  // ordered_ changes only if the request is accepted, so a rejected tap can't swap the goods that
  // onBuyCb accounts for.
  if (request_.ask(this, &CsStoreLayer::onBuyCb, &CsStoreModel::buyCsEuroPlayer, goods.getId())) ordered_ = Ref(&goods);
}

void CsStoreLayer::onBuyCb(CsStoreModel& model) {
  if (model.boughtId == ordered_->getId()) gain(*ordered_, 1);
  // Raised before showRows, because fillRow reads it for the limit text and the button.
  ordered_->setBoughtCount(ordered_->getBoughtCount() + 1);
  showRows();
  // The result is kept as well as shown: a score of 500 and a price of 120 leave 380, from which
  // the next purchase subtracts.
  updateScore(score_ -= ordered_->getPrice());
  CommonTip::show(texts::popup("outofpop8"));
  refreshPanel(true);
}

const Door euroShopDoor{"CsStoreLayer", [](int) { return make<CsStoreLayer>(); }};

}  // namespace
