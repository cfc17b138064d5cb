/*
 * Reports a share through a model whose answer goes to shareActiveCb(), where any code but 200
 * shows the model's message, and builds the download address.
 */
#include "Util/ShareUtil.h"

#include "Base/ConfigInfo.h"
#include "Base/Ui.h"
#include "Util/UserData.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

ShareUtil* ShareUtil::getInstance() { return single<ShareUtil>(); }

void ShareUtil::shareActive() { shareModel_.send(this, &ShareUtil::shareActiveCb, &ShareModel::taskActive); }

void ShareUtil::shareActiveCb(ShareModel& model) {
  if (model.getCode() != 200) ask(ui.tip, model.getMsg());
}

std::string ShareUtil::getDownUrl() const {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  // Nothing is put between the two parts, so the static address must end with a slash.
  return format("%sdown/m_down.html?channel=%d&version=%s", UserData::getInstance()->getStaticUrl(),
                config.getChannelId(), config.getVersion());
}
