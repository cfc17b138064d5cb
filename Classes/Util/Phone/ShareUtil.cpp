#include "Util/Phone/ShareUtil.h"

#include "Base/Ui.h"
#include "Data/Names/Codes.h"
#include "engine/base/single.h"

ShareUtil* ShareUtil::getInstance() { return single<ShareUtil>(); }

void ShareUtil::shareActive() { shareModel_.send(this, &ShareUtil::shareActiveCb, &ShareModel::taskActive); }

void ShareUtil::shareActiveCb(ShareModel& model) {
  if (model.getCode() != code::kSuccess) ask(ui.tip, model.getMsg());
}
