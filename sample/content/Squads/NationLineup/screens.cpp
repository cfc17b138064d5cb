/*
 * Registers screens for the nation squad, its melee variant, its cards and its kits. managed()
 * puts the shared NationUserData into a manager's arranging state, and dressed() adds the club's
 * formation and kits to that. Each builder goes through one of the two before it makes its layer,
 * because the singleton keeps the values of the screen built before.
 */
#include "Scenes/Squads/Cloth/ClothBagLayer.h"
#include "Scenes/Squads/Cloth/ClothInfoLayer.h"
#include "Scenes/Squads/NationLineup/NationCardInfoLayer.h"
#include "Scenes/Squads/NationLineup/NationLineupLayer.h"
#include "Util/Team/NationUserData.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

NationUserData& managed(int meleeFlag) {
  constexpr int kManager = 1, kArranging = 2;
  NationUserData& nation = *NationUserData::getInstance();
  // Written on every call, 0 included, so a melee screen leaves no flag behind for a nation
  // screen.
  nation.setPromoteMeleeSyncFlag(meleeFlag);
  nation.setMyStatus(kManager);
  nation.setTimeStatus(kArranging);
  return nation;
}

// Template arguments make each version a plain function for the list below. Flag is 0 unless
// given, so only the two melee entries pass 1.
template <int Tab, int Flag = 0>
Ref<Layer> squadAt() {
  managed(Flag);
  return make<NationLineupLayer>(Tab);
}

NationUserData& dressed() {
  NationUserData& nation = managed(0);
  nation.setClubId(user().teamInfo.getClub());
  nation.setFormationId(user().teamInfo.getformationId());
  nation.clothInfo = user().clothInfo;
  nation.clothAddDic = user().clothAddDic;
  return nation;
}

Ref<Layer> nationCard() {
  NationUserData& nation = dressed();
  // A copy, so the calculation below does not write to the club's player.
  const auto player = make<PlayerInstanceVo>(*clubSquad().lineup().at(10));
  nation.playerDic.set(player->getId(), player);
  // Copied in before the calculation, so that it runs with the nation's equipment present.
  nation.equipmentDic = user().equipmentDic;
  nation.calcPlayerZhanli(*player, true);
  return make<NationCardInfoLayer>(*ShownCard::owned(*player));
}

Ref<Layer> nationKit() {
  const auto kit = make<ClothInfoVo>(dressed().clothInfo);
  kit->setDebrisId(6002);
  auto screen = make<ClothInfoLayer>(kNationKits);
  screen->setConfigData(kit);
  return screen;
}

const Screen nationLineupScreens[] = {{"nation squad", &squadAt<NationLineupLayer::kPitch>},
                                      {"nation tactics", &squadAt<NationLineupLayer::kTactics>},
                                      {"nation chat", &squadAt<NationLineupLayer::kLast>},
                                      {"melee squad", &squadAt<NationLineupLayer::kPitch, 1>},
                                      {"melee cheers", &squadAt<NationLineupLayer::kLast, 1>},
                                      {"nation card", &nationCard},
                                      {"nation kit hub", +[] { return dressed(), make<NationClothLayer>(); }},
                                      {"nation kit bag", +[] { return dressed(), make<ClothBagLayer>(kNationKits); }},
                                      {"nation kit detail", &nationKit}};

}  // namespace
