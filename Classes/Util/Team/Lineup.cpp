/*
 * Rebuilds the lineup by position when its sync flag is set, and stores the injury mark and the
 * set bonus that belong to it.
 */
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/SetBonus.h"
#include "Util/Team/UserData.h"

void UserData::updatePlayerBattleDic() {
  if (!getPlayerBattleSyncFlag()) return;
  const Arrangement players = arrangementOf(playerDic);
  playerBattleDic.clear();
  bool wound = false;
  for (const Placed& placed : players) {
    // Bench players are kept as well; only starters count for the injury mark.
    if (placed.position > 0) playerBattleDic.set(placed.position, Ref(placed.player));
    wound = wound || (placed.starts() && placed.player->getWound() > 0);
  }
  setTeamWound(wound);

  const SetBonus bonus = setBonusOf(players, kClubSetBonus, teamInfo.getIcon());
  setMaxNumClub(bonus.count);
  setMaxNumClubId(bonus.club);
  setClubAddValue(bonus.value);
  setClubAddName(bonus.name);
  setPlayerBattleSyncFlag(0);
}
