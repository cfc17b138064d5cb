/*
 * Recalculates cards in a fixed order, attributes before the line ratings that come from them, and
 * power last. playerChanged() and clubChanged() also set the battle sync flag; these two and
 * removePlayers() then go through the squads.
 */
#include "Util/Players/PlayerChanges.h"

#include "Data/Players/PlayerData.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/SquadData.h"
#include "Util/Team/UserData.h"
#include "Util/Team/WornGear.h"
#include "engine/base/notifications.h"

void recomputeCard(PlayerInstanceVo& card) {
  static constexpr FieldOf<PlayerInstanceVo> kTwelve[] = {FIELDS(PlayerInstanceVo, SheMen, DaiQiu, ChuanQiu, JieWei,
                                                                 DingRen, QiangDuan, LiLiang, JiShu, SuDu, PuJiu, 1VS1,
                                                                 ZhiKong)};
  PlayerInstanceVo base;
  PlayerData::getInstance()->getPlayerInfoById(card.getPlayerId(), base);
  // Growth is added on top of what the card holds, so the table's values must be put back first;
  // otherwise a second call would count it twice.
  copy(card, base, kTwelve);
  PlayerUtil::getInstance()->calcPlayerDataItem(card);
  PlayerUtil::calcLineRatings(card);
  user().calcPlayerZhanli(card, true);
}

void ensureRating(PlayerInstanceVo& card) {
  if (card.getZonghe() == 0) user().calcPlayerZhanli(card, true);
}

void playerChanged(PlayerInstanceVo& player, Announce announce) {
  user().calcPlayerZhanli(player, true);
  user().setPlayerBattleSyncFlag(1);
  for (SquadData* squad : SquadData::all()) squad->clubPlayerChanged(player);
  // Posted last, so that receivers see the new power and the updated squads. With InLineup, a
  // player at position 0 changes without a notification.
  if (announce == Announce::Always || player.getPosition() > 0) notifications::post("updatePlayer", &player);
}

void playerChanged(long long id, Announce announce) {
  if (PlayerInstanceVo* player = user().playerDic.at(id)) playerChanged(*player, announce);
}

void removePlayers(std::span<const long long> ids) {
  for (const long long id : ids) {
    // The Ref keeps the card alive after it leaves the dictionary, because the later steps still
    // use it. An unknown or repeated id gives null and is skipped.
    const Ref<PlayerInstanceVo> player(user().playerDic.at(id));
    if (!player) continue;
    user().playerDic.remove(id);
    WornGear{user().equipmentDic, user().equipSoulDic, user().fightSpiritDic}.takeSpiritsOff(*player);
    for (SquadData* squad : SquadData::all()) squad->clubPlayerLeft(*player);
  }
}

void clubChanged() {
  user().setPlayerBattleSyncFlag(1);
  user().updateBattlePlayerZonghe();
  for (SquadData* squad : SquadData::all()) squad->clubChanged();
}
