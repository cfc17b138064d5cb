#include "Util/Clock/CrossServerUtil.h"

#include "Base/Ui.h"
#include "engine/base/single.h"

CrossServerUtil* CrossServerUtil::getInstance() { return single<CrossServerUtil>(); }

void CrossServerUtil::syncCrossServerChamDic() {
  cham_.send(this, &CrossServerUtil::onSyncCrossServerChamDicCb, &CrossServerModel::getKuafuChamList);
}

void CrossServerUtil::onSyncCrossServerChamDicCb(CrossServerModel& model) {
  if (model.getCode() != 200) ask(ui.tip, model.getMsg());
}
