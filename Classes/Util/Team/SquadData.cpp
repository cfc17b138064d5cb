#include "Util/Team/SquadData.h"

#include "Util/Power/Outfit.h"
#include "Util/Power/PlayerPower.h"

void SquadData::purgeSelf() {
  mFormationId = 0;
  mPlayerBattleSyncFlag = 1;
  playerDic.clear();
  playerBattleDic.clear();
  equipmentDic.clear();
  subPositionDic.clear();
  clothInfo = {};
  clothAddDic.clear();
  setBonus = {};
  playerFetterDic.clear();
  reformAddDic.clear();
  skinReformDic.clear();
  honorPlayerDic.clear();
}

const PlayerFetterItemVo* SquadData::favourOf(const Player& player) const {
  const std::string& owner = player.getRentStatus() != 0 ? player.getRentOutUid() : player.getUid();
  return playerFetterDic.at(format("%d-%s", player.getPlayerId(), owner.empty() ? std::string("0") : owner));
}

power::Kinds<int> SquadData::skinPercents(const Player& player) const {
  return power::skinPercents(player, skinReformDic,
                             [&](int battleId) { return reformAddDic.at(format("%d-%s", battleId, player.getUid())); });
}

double SquadData::getPercentByCloth(const Player& player) const {
  return power::kitPercent(player, clothAddDic, getClubId(), getFormationId());
}

void SquadData::updatePlayerBattleDic() {
  if (!getPlayerBattleSyncFlag()) return;
  setPlayerBattleSyncFlag(0);
  playerBattleDic.clear();
  Arrangement arrangement;
  for (auto [id, player] : playerDic) {
    const int position = positionOf(player);
    arrangement.push_back({&player, position});
    if (position > 0) playerBattleDic.set(position, Ref(&player));
  }
  setBonus = savedBonusOf(arrangement);
}

const Dictionary<SubPosVo>& SquadData::benchPlaces() {
  if (subPositionDic.empty()) SubPos::getInstance()->getAllClanSubPos(subPositionDic);
  return subPositionDic;
}

void SquadData::recompute() {
  setPlayerBattleSyncFlag(1);
  updatePlayerBattleDic();
}

int SquadData::powerAt(Player& player, int position, int formationId, int bonus) {
  const int suits = user().getPositionRate(player.getSelfPosition(), position, formationId);
  return power::whole(static_cast<float>(player.getZhanLi()) * power::percent(suits) * power::more(bonus));
}
