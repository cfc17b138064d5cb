#include "Model/Shops/Store/RechargeManager.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Base/Ui.h"
#include "Data/Names/Codes.h"
#include "Util/Phone/App.h"
#include "Util/Team/UserData.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"
#include "engine/scene/timers.h"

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
}

void RechargeManager::endPayment() {
  isPaying_ = false;
  timers::unschedule({this, &RechargeManager::endPayment});
}

bool RechargeManager::buyGift(int rechargeId, int money, const std::string& product) {
  constexpr int kDiamondsAYuan = 10;
  if (rechargeId < 1) {
    ask(ui.tip, texts::activity("gift_buy_finish"));
    return false;
  }
  setRechargeInfo(
      {.id = rechargeId, .money = money, .amount = money * kDiamondsAYuan, .product = product, .buyType = Gift});
  return recharge();
}

void RechargeManager::onGetUcOrderIdCb(RechargeListModel& model) {
  if (model.getCode() != code::kSuccess) return ask(ui.tip, model.getMsg());
  logInfo("orderId=%s,%s", model.getOrderId(), model.getNotifyUrl());
  if (!jniUcPay(model.getOrderId(), model.getNotifyUrl())) return ask(ui.tip, texts::store("nopay"));
  constexpr float kPatience = 10;  // seconds: a store whose window never comes says nothing
  isPaying_ = true;
  timers::schedule({this, &RechargeManager::endPayment}, kPatience, 1);
}

bool RechargeManager::jniUcPay(const std::string& orderId, const std::string& notifyUrl) const {
  return app::ucPay(std::to_string(ConfigInfo::getInstance()->getLatestServerId()), user().getUid(),
                    user().teamInfo.getTeamName(), ordered_.id < 1 ? std::string() : formatted("%d.00", ordered_.money),
                    notifyUrl, orderId, user().getUcAccountId());
}

void RechargeManager::onRechargePayRespCb(Object* answer) {
  endPayment();
  if (answer) notifications::post("buyFinishNotify");
}
