/*
 * Prepares records of players as they would be when new. newCard() makes a rated item from the
 * table, while takeNewHonourAttributes() rewrites two groups of attributes in an existing record
 * and leaves its other fields alone.
 */
#include "Scenes/Common/Cards/NewCard.h"

#include "Data/Players/PlayerData.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr FieldOf<PlayerInstanceVo> kOwnAttributes[] = {
    FIELDS(PlayerInstanceVo, SheMen, DaiQiu, ChuanQiu, JieWei, QiangDuan, DingRen, PuJiu, 1VS1)};
constexpr FieldOf<PlayerInstanceVo> kHonourAdditions[] = {FIELDS(
    PlayerInstanceVo, AddShemen, AddGuoren, AddChuanqiu, AddJiewei, AddDingren, AddQiangduan, AddPujiu, Add1VS1)};

}  // namespace

Ref<ConfigCardItem> newCard(int playerId, int level) {
  auto item = make<ConfigCardItem>();
  PlayerInstanceVo& player = item->playerVo;
  PlayerData::getInstance()->getPlayerInfoById(playerId, player);
  player.setLevel(level);
  // The rating is worked out from the record, so the level has to be set first.
  player.setZonghe(user().getNackedPlayerZhanli(player));
  return item;
}

void takeNewHonourAttributes(PlayerInstanceVo& player) {
  // Starts from a fresh record, so the player's present level and stars do not count.
  PlayerInstanceVo honour;
  PlayerData::getInstance()->getPlayerInfoById(player.getPlayerId(), honour);
  honour.setPlayerType(-1);
  honour.setHonourPlayerType(player.getPlayerType());
  honour.setLevel(1);
  honour.setStar(1);
  honour.setGradation(1);
  PlayerUtil::getInstance()->calcHonourPlayerPro(honour);
  // Copying from a default record resets the player's own attributes.
  copy(player, PlayerInstanceVo(), kOwnAttributes);
  copy(player, honour, kHonourAdditions);
}
