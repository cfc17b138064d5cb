// The packages of the time-limited merchant: opening one, and buying it.
#include "Base/Texts.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Common/Goods/GoodsPicture.h"
#include "Scenes/Common/Goods/PaidGoods.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/GuestQuestion.h"
#include "Scenes/Shops/TimeMerchant/TimeMerchantPop.h"
#include "engine/scene/actions.h"
#include "engine/ui/scroll.h"

namespace {

// States of a package as getStatus() returns them. setData() sorts by them too, so the smaller
// value comes first.
constexpr int kOnSale = 1, kBought = 2;

// Returns the price class, which selects the button's pictures and is sent to the server.
int getTypeByMoney(int money) { return money == 30 ? 2 : money == 68 ? 3 : 1; }

// Returns a panel with the package's goods side by side, and their value.
Ref<Panel> contentsOf(const TimeMerchantVo& gift) {
  constexpr float kMiddle = 250, kWidth = 72;
  auto panel = make<Panel>(500.0f, 200.0f);
  panel->add(make<ImageView>("tm_bg2.png"), kMiddle, 110);
  // Centres goods that stand 120 apart: one is at 250, two are at 190 and 310, three at 130, 250
  // and 370.
  float x = kMiddle + 60 * (1 - static_cast<float>(gift.propDic.count()));
  for (auto [place, goods] : gift.propDic) {
    const Ref<TapItem> picture = goodsPicture(goods, kWidth);
    panel->addNode(picture, x, 142);
    panel->add(make<TextView>(picture->name(), 18.0f), x, 90);
    x += 120;
  }
  panel->add(make<TextView>(texts::activity("tmPrice"), 20.0f), 167, 40)->setAnchor(0, 0.5f);
  panel->addNode(make<LabelCoin>(std::to_string(gift.getPrice()), 20.0f, Currency::Diamond), 248, 40)
      ->setColor(colors::yellow);
  return panel;
}

}  // namespace

// The package stays selected after its row is closed, because this reads "chosen" and not "open".
// The pointer belongs to the page's group, so a caller that keeps it beyond the call needs a Ref.
TimeMerchantVo* TimeMerchantPop::selected() const {
  if (page_ >= pages_.size() || pages_[page_].chosen < 1) return nullptr;
  return pages_[page_].group->packages[static_cast<size_t>(pages_[page_].chosen - 1)].get();
}

void TimeMerchantPop::titleBtnCallback(Widget* row) {
  Page& page = pages_[page_];
  // The open row must be read before closeOpen() resets it to 0. Comparing it with the tapped row
  // makes a second tap on an open package just close it.
  const int before = page.open, now = row->tag();
  if (now > static_cast<int>(page.group->packages.size())) return;  // the row belongs to the neighbouring page
  closeOpen(page);
  if (now != before) open(page, now);
  updateBuyBtn();
}

// No other row may be open, or the list positions would be shifted by one. List places count from
// 0 and rows from 1, so the contents of row 2 go to place 2, right below their title at place 1.
void TimeMerchantPop::open(Page& page, int row) {
  const auto& gift = page.group->packages[static_cast<size_t>(row - 1)];
  gift->setOpen(true);
  page.list->insert(contentsOf(*gift), row);
  page.open = page.chosen = row;
}

void TimeMerchantPop::closeOpen(Page& page) {
  if (page.open < 1) return;
  page.group->packages[static_cast<size_t>(page.open - 1)]->setOpen(false);
  page.list->removeRow(page.open);
  // "chosen" is left alone, so the buy button goes on selling the package that was just closed.
  page.open = 0;
}

void TimeMerchantPop::updateBuyBtn() {
  auto* buy = root_->get<Button>("btn");
  const TimeMerchantVo* gift = selected();
  buy->setVisible(gift != nullptr);
  if (!gift) return;
  const int tier = getTypeByMoney(gift->getMoney());
  buy->load(formatted("tm_btn%d_1t.png", tier), formatted("tm_btn%d_2t.png", tier), "goumai001_3t.png");
  // A package that is no longer on sale keeps the button visible but disabled.
  buy->setEnabled(gift->getStatus() == kOnSale);
}

void TimeMerchantPop::arrBtnCallback(Widget* arrow) {
  // init() gave the arrows the tags 0 and 1, which are the pages they lead to.
  page_ = static_cast<size_t>(arrow->tag());
  // A slide that is still running must end first, or two moves would pull the lists to different
  // places.
  sheets_->stopActions();
  sheets_->run(act::moveTo(0.2f, {page_ == 0 ? 0.0f : -500.0f, 0}));
  showArrows();
  updateBuyBtn();
  updateTimeLab();
}

void TimeMerchantPop::showArrows() {
  root_->get("btn1")->setVisible(page_ == 1);
  root_->get("btn2")->setVisible(page_ == 0 && pages_.size() > 1);
}

void TimeMerchantPop::buyBtnCallback() {
  // The Ref keeps the package alive while the player is being asked, even if a new offer replaces
  // the list meanwhile.
  if (TimeMerchantVo* gift = selected())
    payUnlessGuestBinds(gift->getRechargeId(), {this, &TimeMerchantPop::requestBuyStatus, Ref(gift)});
}

void TimeMerchantPop::requestBuyStatus(const Ref<TimeMerchantVo>& gift) {
  if (gift->getStatus() == kBought) return;  // the payment arrived while the player was being asked
  // The server is asked before the payment starts. wanted_ carries the package to onBuyStatusCb(),
  // since the player may select another one before the answer comes.
  if (model_.ask(this, &TimeMerchantPop::onBuyStatusCb, &TimeMerchantModle::getBuyStatus,
                 getTypeByMoney(gift->getMoney()), gift->getId()))
    wanted_ = gift;
}

void TimeMerchantPop::onBuyStatusCb() {
  // Only a payment that could be started sets paidFor_, which then waits for tellPurchase() to
  // find it in a newly loaded offer.
  if (RechargeManager::getInstance()->buyGift(wanted_->getRechargeId(), wanted_->getMoney(), wanted_->getPid()))
    paidFor_ = wanted_;
}

// The player may have cancelled the payment, so the purchase is only shown once the server lists the package as bought.
void TimeMerchantPop::tellPurchase(const PushPackages& offer) {
  const TimeMerchantVo* loaded = paidFor_ ? sameIn(offer, *paidFor_) : nullptr;
  if (!loaded || loaded->getStatus() != kBought) return;
  // Emptying paidFor_ in the same step keeps a later offer, which may still list the package as
  // bought, from granting the goods twice.
  gainPaidGoods(std::exchange(paidFor_, {})->propDic);
  CommonTip::show(texts::activity("de_goumai_succ"));
}
