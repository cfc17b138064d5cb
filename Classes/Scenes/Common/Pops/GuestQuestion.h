#pragma once
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/ReloginUtil.h"
#include "Scenes/Common/Pops/CommonPop.h"

// Before real money is paid, a guest is asked to bind his account; he may also pay as he is.
inline void payUnlessGuestBinds(const Answer& pay) {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() != 1 || config.getTouristStatus() != 1) return pay();
  CommonPop::ask(texts::setting("acountBind"),
                 {"setting_bindNow", {ReloginUtil::getInstance(), &ReloginUtil::touristBind}},
                 {"setting_recharge", pay});
}
