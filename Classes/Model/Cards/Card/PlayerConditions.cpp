/*
 * Fetches the conditions of all players in the background and announces the result to the screens.
 */
#include "Model/Cards/Card/PlayerConditions.h"

#include "Data/Names/Codes.h"
#include "Util/Clock/TimedRequests.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"

namespace {
// The comma expression assigns the hook while static objects are initialized; the constant has no
// other use.
const bool kIsTimed = (
    timedRequests.conditions = [] { PlayerConditions::getInstance()->fetch(); }, true);
}

PlayerConditions* PlayerConditions::getInstance() { return single<PlayerConditions>(); }

void PlayerConditions::fetch() {
  zhuangtai_.send(this, &PlayerConditions::onGetAllPlayerZhuangtaiCb, &PlayerListModel::getPlayerZhuangtai);
}

void PlayerConditions::onGetAllPlayerZhuangtaiCb(PlayerListModel& model) {
  // The flag asks for another attempt later, and no screen is notified.
  if (model.getCode() != code::kSuccess) return PlayerUtil::getInstance()->setSyncZhuangtaiFlag(1);
  // Set before the notifications, so that their receivers already find the squad marked as
  // changed.
  user().setPlayerBattleSyncFlag(1);
  for (const char* name : {"updateZhuangtai", "updateTeamZhanli", "updateWoundAndPower"}) notifications::post(name);
}
