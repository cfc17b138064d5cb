/*
 * Offers the pieces of a squad to the pick list, each with the score that the subclass gives it.
 */
#include "Scenes/Common/Pages/EquipPickList.h"

#include "Control/Doors.h"
#include "Util/Team/UserData.h"

bool EquipPickList::fetch() {
  // False means that no load was started; otherwise build() runs from the callback.
  if (gear_ != &clubGear || !user().getEquiptSyncFlag()) return false;
  const Call<> then(this, &EquipPickList::build);
  equipment_.need(then, then);
  return true;
}

void EquipPickList::gather() {
  for (auto [id, piece] : gear_().pieces) {
    if (piece.getRecruit() == 1) continue;
    if (const Score score = scoreOf(piece, isTicked(id))) offer(id, equipItemOf(piece, gear_), *score);
  }
}

Ref<ConfigEquipItem> EquipPickList::itemOf(const Pick& pick) {
  return Ref<ConfigEquipItem>(as<ConfigEquipItem>(pick.item.get()));
}

void EquipPickList::showInfo(const Pick& pick) { openScreen("GoodsInfoLayer", pick.item); }
