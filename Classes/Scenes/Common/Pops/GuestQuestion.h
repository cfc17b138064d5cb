#pragma once
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/ReloginUtil.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/ServerStamp.h"
#include "Util/Team/UserData.h"

// What "ok" does in the question whether to pay again while an earlier payment is still being confirmed. If the club's
// data has changed since the question was shown, that payment may have arrived, so nothing is paid. Nothing is paid
// after a minute either: the player may have been in another app meanwhile, and the game doesn't know yet what has
// arrived.
struct PayAgain : Object {
  PayAgain(int paidId, const PopCallback& payment) : rechargeId(paidId), pay(payment) {}
  void confirm() {
    constexpr int kLongest = 60;  // seconds
    // If the club is loaded again before the news tell of the payment, only the diamonds have changed.
    const bool isOld = state.isOld() || user().teamInfo.getVipDiamond() != vipDiamonds;
    if (!isOld && serverNow() - shownAt < kLongest) return pay();
    const bool hasArrived = isOld && !RechargeManager::getInstance()->isAwaited(rechargeId);
    CommonTip::show(hasArrived ? "有付款刚刚到账，请重新确认" : "请重新确认");
  }
  const int rechargeId;
  const PopCallback pay;
  const ServerStamp state = ServerStamp::now();
  const int vipDiamonds = user().teamInfo.getVipDiamond();  // diamonds towards the VIP level; each payment adds some
  const long long shownAt = serverNow();
};

// Calls "pay", but first asks guests whether to bind their account; they can also pay without. If an earlier payment
// for the same goods is still being confirmed, asks only whether to pay again, and returns that pop. Don't close it
// when the payment arrives: the next of several quick taps would reach a button below it, and pay. Returns null in all
// other cases.
inline CsCommonPop* payUnlessGuestBinds(int rechargeId, const PopCallback& pay) {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  const RechargeManager& payments = *RechargeManager::getInstance();
  if (payments.isPaying()) return nullptr;  // the payment window of the app store is about to open
  if (payments.isAwaited(rechargeId)) {
    const auto again = make<PayAgain>(rechargeId, pay);
    auto* question =
        CsCommonPop::show("", "刚才的付款还在确认中，\n确定要再买一次吗？", {again.get(), &PayAgain::confirm});
    if (question) question->setUserObject(again);  // keeps it alive
    return question;
  }
  if (config.getOfficialStatus() != 1 || config.getTouristStatus() != 1)
    pay();
  else
    CommonPop::ask(texts::setting("acountBind"),
                   {"setting_bindNow", {ReloginUtil::getInstance(), &ReloginUtil::touristBind}},
                   {"setting_recharge", pay});
  return nullptr;
}
