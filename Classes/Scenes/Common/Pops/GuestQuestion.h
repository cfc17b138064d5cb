#pragma once
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonPop.h"

// Before real money is paid, a guest is asked to bind his account; "touristCancelBind" says that he pays as he is.
// False: the player is no guest, and nothing was asked.
inline bool askGuestToBind() {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() != 1 || config.getTouristStatus() != 1) return false;
  CommonPop::show("setting_bindNow_1t.png", "setting_bindNow_2t.png", "setting_recharge_1t.png",
                  "setting_recharge_2t.png", texts::setting("acountBind"), "touristBind", "touristCancelBind");
  return true;
}
