/*
 * Registers three nation recruiting screens. One sets the shared NationUserData to the manager's
 * stage of putting the squad together, one rebuilds its candidates, and one needs no preparation.
 */
#include "Control/LayerController.h"
#include "Scenes/Squads/NationLineup/NationLineupLayer.h"
#include "Scenes/Squads/NationRecruit/NationPickLists.h"
#include "Util/Team/NationUserData.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> openSquad() {
  constexpr int kManager = 1, kPuttingTogether = 1;
  NationUserData& nation = *NationUserData::getInstance();
  nation.setPromoteMeleeSyncFlag(0);
  nation.setMyStatus(kManager);
  nation.setTimeStatus(kPuttingTogether);
  return make<NationLineupLayer>();
}

// The selection, with the club's forwards as the recommended players.
Ref<Layer> selection() {
  NationUserData& nation = *NationUserData::getInstance();
  // Cleared first, because the count serves as the next key and old candidates would shift the
  // numbering.
  nation.playerNationDic.clear();
  for (auto [id, player] : user().playerDic) {
    if (player.getSelfPosition() != 1) continue;
    const auto candidate = make<NationPlayerInfoVo>();
    // Ids count from 1 but keys from 0, so the first candidate has id 1 and key 0.
    candidate->setIndexId(nation.playerNationDic.count() + 1);
    candidate->setPlayerType(1);
    candidate->setTeamName(user().teamInfo.getTeamName());
    // Spreads the sids over 1 to 9: id 1 gives 2, id 8 gives 9, and id 9 gives 1.
    candidate->setSid(candidate->getIndexId() % 9 + 1);
    candidate->playerInstanceVo = player;
    nation.playerNationDic.set(nation.playerNationDic.count(), candidate);
  }
  return make<NationRecruitPlayerListLayer>(1, nullptr);
}

const Screen nationRecruitScreens[] = {
    {"nation selection", &openSquad},
    {"nation candidates", &selection},
    {"nation recommendation", +[] { return make<NationPlayerListLayer>(2, 0, nullptr); }}};

}  // namespace
