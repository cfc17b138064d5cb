#include "Model/Leagues/CrossServer/CrossServerUtil.h"

#include "Base/UiHooks.h"
#include "Data/Names/Codes.h"
#include "Util/Clock/TimedRequests.h"
#include "engine/base/single.h"

namespace {
const bool kIsTimed = (
    timedRequests.champions = [] { CrossServerUtil::getInstance()->syncCrossServerChamDic(); }, true);
}

CrossServerUtil* CrossServerUtil::getInstance() { return single<CrossServerUtil>(); }

void CrossServerUtil::syncCrossServerChamDic() {
  cham_.send(this, &CrossServerUtil::onSyncCrossServerChamDicCb, &CrossServerModel::getKuafuChamList);
}

void CrossServerUtil::onSyncCrossServerChamDicCb(CrossServerModel& model) {
  if (model.getCode() != code::kSuccess) ask(uiHooks.tip, model.getMsg());
}
