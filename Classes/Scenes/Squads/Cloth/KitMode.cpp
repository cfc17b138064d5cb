/*
 * Directs each question about kits to the club's own data or, if the mode names a squad, to that
 * squad's, so that screens need not tell them apart.
 */
#include "Scenes/Squads/Cloth/KitMode.h"

#include "Util/Players/PlayerChanges.h"
#include "Util/Team/SquadData.h"
#include "Util/Team/UserData.h"

int KitMode::club() const { return squad ? squad().kit().club : user().teamInfo.getClub(); }
const ClothInfoVo& KitMode::worn() const { return squad ? squad().clothInfo : user().clothInfo; }
const IntDictionary& KitMode::bonuses() const { return squad ? squad().clothAddDic : user().clothAddDic; }
Dictionary<ClothInfoVo>& KitMode::kits() const { return ownKits ? ownKits() : user().clothBagDic; }

void KitMode::takeBag(const ClothModel& model) const {
  kits() = model.clothDic;
  if (!ownKits) user().setClothSyncFlag(0);
}

void KitMode::dress(ClothInfoVo& kit) const {
  // A squad without its own list borrows the club's kits, whose worn marks belong to the club's
  // team and must stay as they are.
  if (!squad || ownKits) {
    for (auto [place, other] : kits()) other.setUserStatus(0);
    kit.setUserStatus(1);
  }
  if (squad) {
    // The worn kit is replaced before the bonuses are calculated from it.
    squad().clothInfo = kit;
    squad().calcClothAddValue();
    squad().recompute();
  } else {
    user().clothInfo = kit;
    user().calcClothAddValue();
    clubChanged();
  }
}
