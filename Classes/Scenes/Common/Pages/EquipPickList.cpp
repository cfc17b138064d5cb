#include "Scenes/Common/Pages/EquipPickList.h"

#include "Control/Doors.h"
#include "Util/Team/SquadData.h"
#include "Util/Team/UserData.h"

bool EquipPickList::fetch() {
  if (squad_ || !user().getEquiptSyncFlag()) return false;
  const Call<> then(this, &EquipPickList::build);
  equipment_.need(then, then);
  return true;
}

void EquipPickList::gather() {
  const Dictionary<PlayerInstanceVo>& players = squad_ ? squad_->playerDic : user().playerDic;
  for (auto [id, piece] : squad_ ? squad_->equipmentDic : user().equipmentDic) {
    if (piece.getRecruit() == 1) continue;
    if (const Score score = scoreOf(piece, isTicked(id))) offer(id, equipItemOf(piece, players), *score);
  }
}

Ref<ConfigEquipItem> EquipPickList::itemOf(const Pick& pick) {
  return Ref<ConfigEquipItem>(as<ConfigEquipItem>(pick.item.get()));
}

void EquipPickList::showInfo(const Pick& pick) { openScreen("GoodsInfoLayer", pick.item); }
