#include "Model/Shops/Store/RechargeManager.h"

#include <algorithm>

#include "Base/ClubSettingKey.h"
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Base/UiHooks.h"
#include "Data/Names/Codes.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/App.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/scene/timers.h"

namespace {

constexpr int kDiamondsAYuan = 10;
constexpr int kServerHears = 60;  // seconds for the store to report a payment to the server

// The payments that were sent to the store and may still arrive, the latest last. "id" is the pack. "diamonds" is what
// the payment adds to the diamonds towards the VIP level, and "total" is their number if this payment arrives next.
// "until" is the time by which the server should know of it; 0: that time is over, and the next news decides. The list
// is saved, since the phone may end the game while the store's window is open.
std::string paymentsKey() { return clubSettingKey("payments"); }
Json::Value savedPayments() { return parseJson(settings::getText(paymentsKey())); }
void save(const Json::Value& payments) {
  settings::setText(paymentsKey(), compactJson(payments));
  settings::flush();
}

// Removes the payments that have arrived when the club has this number of diamonds towards the VIP level. Payments can
// arrive in any order, or never. So the one with exactly this total has arrived, or else the oldest one with a smaller
// total, since several may have arrived at once.
void removeArrived(Json::Value& payments, long long vipDiamonds) {
  const auto total = [](const Json::Value& payment) { return number(payment, "total"); };
  while (true) {
    auto arrived = std::ranges::find(payments, vipDiamonds, total);
    if (arrived == payments.end())
      arrived = std::ranges::find_if(
          payments, [=](long long reached) { return reached < vipDiamonds; }, total);
    Json::Value removed;
    if (arrived == payments.end() || !payments.removeIndex(arrived.index(), &removed)) return;
    for (Json::Value& other : payments) other["total"] = Json::Int64(total(other) + number(removed, "diamonds"));
  }
}

Json::Value openPayments() {
  Json::Value payments = savedPayments();
  removeArrived(payments, user().teamInfo.getVipDiamond());
  return payments;
}

void await(int rechargeId, int money) {
  constexpr int kLongest = 600;  // seconds; a phone may never report the result
  const long long diamonds = 1LL * money * kDiamondsAYuan;
  Json::Value payments = openPayments();
  Json::Value& added = payments.append(Json::objectValue);
  added["id"] = rechargeId;
  added["diamonds"] = Json::Int64(diamonds);
  added["total"] = Json::Int64(user().teamInfo.getVipDiamond() + diamonds);
  added["until"] = Json::Int64(serverNow() + kLongest);
  save(payments);
}

}  // namespace

RechargeManager* RechargeManager::getInstance() { return single<RechargeManager>(); }

RechargeManager::RechargeManager() {
  notifications::add("ucPayResultResp", {this, &RechargeManager::onRechargePayRespCb});
}

bool RechargeManager::recharge() {
  if (order_.waiting() || isPaying_) return false;
  ordered_ = wanted_;
  return order_.send(this, &RechargeManager::onGetUcOrderIdCb, &RechargeListModel::getUcOrderId, ordered_.id,
                     user().getUcAccountId());
}

void RechargeManager::purgeSelf() {
  order_.drop();
  endPayment();
  heard_ = -1;
}

void RechargeManager::endPayment() {
  isPaying_ = false;
  timers::unschedule({this, &RechargeManager::endPayment});
}

bool RechargeManager::buyGift(int rechargeId, int money, const std::string& product) {
  if (rechargeId < 1) {
    ask(uiHooks.tip, texts::activity("gift_buy_finish"));
    return false;
  }
  setRechargeInfo(
      {.id = rechargeId, .money = money, .amount = money * kDiamondsAYuan, .product = product, .buyType = Gift});
  return recharge();
}

void RechargeManager::onGetUcOrderIdCb(RechargeListModel& model) {
  if (model.getCode() != code::kSuccess) {
    logInfo("the payment for pack %d was not started, since the server has not created an order: %s", ordered_.id,
            model.getMsg());
    return ask(uiHooks.tip, model.getMsg());
  }
  logInfo("orderId=%s,%s", model.getOrderId(), model.getNotifyUrl());
  if (!jniUcPay(model.getOrderId(), model.getNotifyUrl())) return ask(uiHooks.tip, texts::store("nopay"));
  constexpr float kPatience = 10;  // seconds; a store whose window doesn't open reports nothing
  isPaying_ = true;
  await(ordered_.id, ordered_.money);
  timers::schedule({this, &RechargeManager::endPayment}, kPatience, 1);
}

bool RechargeManager::jniUcPay(const std::string& orderId, const std::string& notifyUrl) const {
  return app::ucPay(std::to_string(ConfigInfo::getInstance()->getLatestServerId()), user().getUid(),
                    user().teamInfo.getTeamName(), ordered_.id < 1 ? std::string() : formatted("%d.00", ordered_.money),
                    notifyUrl, orderId, user().getUcAccountId());
}

bool RechargeManager::isAwaited(int rechargeId) const {
  return std::ranges::any_of(openPayments(),
                             [=](const Json::Value& payment) { return integer(payment, "id") == rechargeId; });
}

bool RechargeManager::isExpecting() const {
  return std::ranges::any_of(openPayments(), [](const Json::Value& payment) {
    // Twice the time, since the game clock may have been set back meanwhile.
    return number(payment, "until") <= serverNow() + 2 * kServerHears;
  });
}

// The game requests no news in the background, so time alone never ends the waiting for a payment. The first news after
// "until" may have been requested before that time, so the payment is given up only if the next news lacks it, too.
void RechargeManager::hear(int vipDiamonds) {
  Json::Value awaited = openPayments(), open(Json::arrayValue);
  removeArrived(awaited, vipDiamonds);
  for (Json::Value& payment : awaited) {
    if (number(payment, "until") == 0) {
      logInfo("the server has not confirmed the payment for pack %d in time: it was cancelled, or is late",
              integer(payment, "id"));
      continue;
    }
    if (number(payment, "until") <= serverNow()) payment["until"] = 0;
    open.append(payment);
  }
  if (open.empty())
    settings::remove(paymentsKey());
  else if (open != savedPayments())
    save(open);
  const int before = std::exchange(heard_, vipDiamonds);
  if (vipDiamonds <= (before < 0 ? user().teamInfo.getVipDiamond() : before)) return;
  logInfo("the server has received a payment: the club now has %d diamonds towards the VIP level", vipDiamonds);
  user().distrust();
  TipUtil::getInstance()->setNeedRequestCostTip(1);
}

void RechargeManager::onRechargePayRespCb(Object* answer) {
  endPayment();
  if (Json::Value all = openPayments(); !all.empty()) {
    all[all.size() - 1]["until"] = Json::Int64(serverNow() + kServerHears);
    save(all);
  }
  if (answer) notifications::post("buyFinishNotify");
}
