/*
 * Reloads outdated lists one after another. Each step requests the first wanted list whose sync
 * flag is set; its handler hands the list to the team state and starts the next step, until no
 * flag is left and the callback runs. This relies on the take functions resetting their flag, or
 * the same list would be requested again.
 */
#include "Model/Cards/Card/Fresh.h"

#include <utility>

#include "Base/UiHooks.h"
#include "Data/Names/Codes.h"
#include "Util/Team/UserData.h"

void Fresh::need(Call<> then, Call<> failed) {
  then_ = std::move(then);
  failed_ = std::move(failed);
  if (!waiting()) proceed();
}

void Fresh::drop() {
  players_.drop();
  equipment_.drop();
}

// Equipment comes first, since the power of the squad's cards depends on what they wear.
void Fresh::proceed() {
  if (lists_ & kEquipment && user().getEquiptSyncFlag())
    equipment_.send(this, &Fresh::onEquipment, &EquipmentModel::getEquipmentList);
  else if (lists_ & kSquad && user().getPlayerSyncFlag())
    players_.send(this, &Fresh::onSquad, &PlayerListModel::getPlayerList);
  else if (lists_ & kHonourPlayers && user().getHpSyncFlag())
    players_.send(this, &Fresh::onHonourPlayers, &PlayerListModel::getHonourPlayerList);
  else
    std::exchange(then_, {})();
}

void Fresh::onSquad(PlayerListModel& model) {
  if (refused(model)) return;
  model.takePlayers();
  proceed();
}

void Fresh::onHonourPlayers(PlayerListModel& model) {
  if (refused(model)) return;
  model.takeHonourPlayers();
  proceed();
}

void Fresh::onEquipment(EquipmentModel& model) {
  if (refused(model)) return;
  model.takeEquipment();
  proceed();
}

// After a failure the handlers return without the next step. The flag of the list stays set, so a
// later need() tries again.
bool Fresh::refused(const BaseModel& model) {
  if (model.getCode() == code::kSuccess) return false;
  if (!model.getMsg().empty()) ask(uiHooks.tip, model.getMsg());
  std::exchange(failed_, {})();
  return true;
}
