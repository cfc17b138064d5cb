/*
 * Sells packs of diamonds through the payment manager and exchanges legend points. Each load runs
 * in two steps, first the month card and then the packs, because the rows need the card's data
 * when they are filled. It runs at entry, when a purchase is reported finished, and when the
 * club's paid diamonds have changed. The month card, the list and the exchange share one pending
 * model.
 */
#include "Scenes/Shops/Store/StoreRechargePanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/ActivityLotteryPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/GuestQuestion.h"
#include "Scenes/Shops/Store/StoreRechargeCell.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"

bool StoreRechargePanel::init() {
  const float edge = LayoutHelp::getInstance()->getMidLayoutTop();
  empty_ = add(make<Sprite>("emptylist2.png"), 320, (edge - 65) * 3 / 4);
  empty_->setScale(0.5f);
  empty_->setName("no packs");
  empty_->setVisible(false);
  list_ =
      add(make<MixedRowList>(Size{640, edge - bottom() - 95}, MixedRowList::Fill{this, &StoreRechargePanel::fillRow}),
          10, bottom() + 30);
  add(GmControl::createImageButton("btn_text_dh.png", {this, &StoreRechargePanel::duihuanBtnCallback}), 560,
      bottom() - 48);
  legendPoints_ = add(make<LabelCoin>("", 20.0f, Currency::LegendSoul, false), 630, bottom() + 15);
  legendPoints_->setColor({255, 255, 0});
  legendPoints_->setName("legend points");
  // Sets the exchange cap to 0 until the first list brings the real totals.
  showLegendPoints(0, 0);
  return true;
}

void StoreRechargePanel::onEnter() {
  ScreenPage::onEnter();
  observe("buyFinishNotify", &StoreRechargePanel::requestMonthCard);
  observe("teaminfo", &StoreRechargePanel::followPayment);
  requestMonthCard();
}

// Loads the month card, and then the list of packs.
void StoreRechargePanel::requestMonthCard() {
  // The total is noted only if the request went out. Otherwise the old one stays, and the next
  // "teaminfo" can try again.
  if (model_.send(this, &StoreRechargePanel::onGetMonthTimeCb, &RechargeListModel::getMonthCardTime))
    paid_ = user().teamInfo.getVipDiamond();
}

// The store may report a payment to the server long after its window has closed.
void StoreRechargePanel::followPayment() {
  // "teaminfo" alone proves no payment, so only a changed total leads to a reload.
  if (user().teamInfo.getVipDiamond() != paid_) requestMonthCard();
}

void StoreRechargePanel::onGetMonthTimeCb(RechargeListModel& model) {
  if (CommonTip::showFailure(model))
    model_.drop();  // give up: the packs can be sold without the month card
  else
    monthCard_ = {model.getRechargeId(), model.getDayCount(),
                  SchedulerUtil::getInstance()->serverTime + model.getRemainingTime()};
  // Runs after a failure too, with the month card as it was before.
  requestList();
}

void StoreRechargePanel::requestList() {
  model_.ask(this, &StoreRechargePanel::onGetRechargeListCb, &RechargeListModel::getRechargeList);
}

void StoreRechargePanel::onGetRechargeListCb(RechargeListModel& model) {
  showLegendPoints(model.getLegendNum(), model.getDuiHuanNum());
  packs_.clear();
  // The references keep the packs alive for as long as the list may ask for its rows.
  for (auto [id, pack] : model.packs) packs_.emplace_back(&pack);
  empty_->setVisible(packs_.empty());
  list_->setRows(packs_.size(), 121);
}

void StoreRechargePanel::fillRow(Node& cell, size_t index) {
  auto* row = cell.add(make<StoreRechargeCell>(packs_[index], Tap{this, &StoreRechargePanel::onGoumaiCallback}));
  const long long left = monthCard_.finishTime - SchedulerUtil::getInstance()->serverTime;
  // Until a month card has been loaded the finish time is 0, so the time left is negative and no
  // row is marked.
  if (packs_[index]->getId() == monthCard_.packId && left >= 1 && monthCard_.days >= 0)
    row->showMonthCard(left, monthCard_.days);
}

void StoreRechargePanel::showLegendPoints(int points, int exchanged) {
  constexpr int kMostExchanged = 1000;
  legendPoints_->setText(formatted("%s%d", texts::store("legendnum"), points));
  // With 1500 points and 300 already exchanged the cap is 700, and with 200 points it is 200.
  exchangeCap_ = std::min(points, kMostExchanged - exchanged);
}

void StoreRechargePanel::onGoumaiCallback(Control* button) {
  // Held by a reference of its own, since the list may be reloaded before the payment goes on.
  selected_ = Ref(as<RechargeVo>(button->userObject()));
  payUnlessGuestBinds(selected_->getId(), {this, &StoreRechargePanel::doGoumaiCallback});
}

void StoreRechargePanel::doGoumaiCallback() {
  TipUtil::getInstance()->setNeedRequestCostTip(1);
  if (!selected_) return;
  RechargeManager& payment = *RechargeManager::getInstance();
  payment.setRechargeInfo({.id = selected_->getId(),
                           .money = selected_->getMoney(),
                           .amount = selected_->getAmount(),
                           .kind = selected_->getType(),
                           .largess = selected_->getLargess(),
                           .product = selected_->getPID(),
                           .buyType = RechargeManager::Diamonds});
  // No callback is passed here. The panel learns of the result from the two notifications it
  // observes.
  payment.recharge();
}

void StoreRechargePanel::duihuanBtnCallback() {
  ActivityLotteryPop::showExchange({this, &StoreRechargePanel::buyChips}, exchangeCap_);
}

void StoreRechargePanel::buyChips(int count) {
  model_.ask(this, &StoreRechargePanel::onBuyLegendsCb, &RechargeListModel::buyLegends, count);
}

void StoreRechargePanel::onBuyLegendsCb(RechargeListModel& model) {
  // The answer carries both totals, so the cap for the next exchange is worked out anew.
  showLegendPoints(model.getLegendNum(), model.getDuiHuanNum());
}
