/*
 * Turns a lease into a card record and gives the grid positions that the lease page and its popup
 * share. The record starts from the player's general data, and the lease's own values are then
 * laid over it.
 */
#include "Scenes/Clans/ClanLease/LeasedCard.h"

#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Util/Players/PlayerUtil.h"

Ref<ConfigCardItem> leasedCard(const ClanRentPlayerVo& lease) {
  auto item = make<ConfigCardItem>();
  PlayerInstanceVo& player = item->playerVo;
  PlayerData::getInstance()->getPlayerInfoById(lease.getPlayerId(), player);
  player.setPlayerId(lease.getPlayerId());
  player.setUid(lease.getUid());
  player.setLevel(lease.getLevel());
  player.setZonghe(lease.getComment());
  player.setStar(lease.getStar());
  player.setGradation(lease.getGradation());
  player.setSkinId(lease.getSkinId());
  player.setReformLevel(lease.getReformLevel());
  player.setReformCount(lease.getReformCount());
  player.setReformLevel7(lease.getReformLevel7());
  player.setReformLevel8(lease.getReformLevel8());
  player.setReformLevel9(lease.getReformLevel9());
  player.setReformLevel10(lease.getReformLevel10());
  // In these three fields, 0 or less keeps the value from the lookup above.
  if (lease.getPlayerType() > 0) player.setPlayerType(lease.getPlayerType());
  if (lease.getSkillId1() > 0) player.setSkillId1(lease.getSkillId1());
  if (lease.getSelfPosition() > 0) player.setSelfPosition(lease.getSelfPosition());

  PlayerUtil& util = *PlayerUtil::getInstance();
  PlayerUtil::Steps stages;
  // Comes last, since both calls work on the record with the reform levels set above.
  util.getPlayerRemouldDic(player, stages, false);
  util.updatePlayerDataAfterRemould(player, stages);
  return item;
}

Vec offerPlace(long long index) {
  constexpr int kAcross = 3;
  // Three cells to a row, with rows going down: index 4 is in column 1 of row 1, at 288, 266.
  return {static_cast<float>(88 + 200 * (index % kAcross)), static_cast<float>(426 - 160 * (index / kAcross))};
}
