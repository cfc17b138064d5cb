#pragma once
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/ReloginUtil.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

// Before real money is paid, a guest is asked to bind his account; he may also pay as he is. Who may have paid for the
// same a moment ago is asked about that instead: by the pop that this returns.
inline CsCommonPop* payUnlessGuestBinds(int rechargeId, const PopCallback& pay) {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  const RechargeManager& payments = *RechargeManager::getInstance();
  if (payments.isPaying()) return nullptr;  // the store's window is about to come
  if (payments.isAwaited(rechargeId)) return CsCommonPop::show("", "刚才的付款还在确认中，\n确定要再买一次吗？", pay);
  if (config.getOfficialStatus() != 1 || config.getTouristStatus() != 1)
    pay();
  else
    CommonPop::ask(texts::setting("acountBind"),
                   {"setting_bindNow", {ReloginUtil::getInstance(), &ReloginUtil::touristBind}},
                   {"setting_recharge", pay});
  return nullptr;
}
