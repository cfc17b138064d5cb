/*
 * Names the equipment showroom's screens.
 */
#include "Scenes/Collections/Collection/EquipActiveLayer.h"
#include "Scenes/Collections/Collection/EquipCollectionPops.h"
#include "Scenes/Collections/Collection/EquipShowRoomLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

Ref<EquipProPop> bonusesOfCompleteSets() {
  // Raises every set to its total, so that the pop shows the bonuses of complete ones. The
  // recalculation must follow this loop, and the pop comes last so that it reads the new totals.
  for (auto [key, set] : user().equipCollectDic) set.setNum(set.getTotleNum());
  user().caleEquipCollectAddZhanli();
  return make<EquipProPop>();
}

const Screen showRoom[] = {{"showroom", +[] { return make<EquipShowRoomLayer>(); }},
                           {"showroom exhibit", +[] { return make<EquipActiveLayer>(1, 3); }},
                           {"showroom levels", +[] { return make<EquipLevelPop>(125); }},
                           {"showroom bonuses", &bonusesOfCompleteSets}};

}  // namespace
