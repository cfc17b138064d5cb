/*
 * Joins the table of skins with the club's records of them. Ownership, fragments and composing all
 * find their record through shelfOf, so they agree on where a skin is kept. The functions for
 * dressed cards build a fresh card from the player table and leave the player passed in unchanged.
 */
#include "Model/Cards/PlayerSkin/PlayerSkins.h"

#include <utility>

#include "Data/Players/PlayerData.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

namespace skins {
namespace {

// Where the record of a skin is kept: the dictionary itself, by reference, and the key in it.
struct Shelf {
  Dictionary<PlayerSkinDataVo>& records;
  long long key;
};

// A youth player's key joins skin and player, so two youth players can hold the same skin
// separately. For others the skin id alone is the key.
Shelf shelfOf(const PlayerInstanceVo& player, int skinId) {
  if (player.getAcademyId() != 0) return {user().teensSkinDic, pairKey(skinId, player.getPlayerId())};
  return {user().playerSkinDic, skinId};
}

const PlayerSkinDataVo* recordOf(const PlayerInstanceVo& player, int skinId) {
  const Shelf shelf = shelfOf(player, skinId);
  return shelf.records.at(shelf.key);
}

}  // namespace

List of(const PlayerInstanceVo& player) {
  constexpr int kAcademy = 1;  // player id under which the table has the skins of all youth players
  List all{make<PlayerSkinVo>()};
  all.front()->setDesc(player.getDesc());
  PlayerSkin::Skins found;
  PlayerSkin::getInstance()->getPlayerSkinByPlayerId(player.getAcademyId() != 0 ? kAcademy : player.getPlayerId(),
                                                     found);
  for (auto [type, skin] : found) {
    if (type == kBought || type == kRemoulded) PlayerUtil::getInstance()->seniorRemouldPlayerSkinChange(player, skin);
    if (type == kReformed) user().getRemouldSkinData(skin);
    // The list shares the entry, which therefore outlives "found".
    all.emplace_back(&skin);
  }
  return all;
}

bool isOwned(const PlayerInstanceVo& player, int skinId) {
  const PlayerSkinDataVo* record = recordOf(player, skinId);
  // The id 0 is the player's own look, which counts as owned without a record.
  return skinId == 0 || (record && record->getDebrisStatus() == 1);
}

int fragments(const PlayerInstanceVo& player, int skinId) {
  const PlayerSkinDataVo* record = recordOf(player, skinId);
  return record && !isOwned(player, skinId) ? record->getSkinNum() : 0;
}

int markComposed(const PlayerInstanceVo& player, int skinId) {
  const Shelf shelf = shelfOf(player, skinId);
  // The record may not exist yet, so need() is used here where the readers above use at() and
  // check for null.
  PlayerSkinDataVo& record = shelf.records.need(shelf.key);
  record.setSkinId(skinId);
  record.setDebrisStatus(1);
  // With 30 fragments this returns 30 and leaves 0 in the record.
  return std::exchange(record.mSkinNum, 0);
}

PlayerInstanceVo dressed(const PlayerInstanceVo& player, int skinId, int rating) {
  static constexpr FieldOf<PlayerInstanceVo> kDevelopment[] = {
      FIELDS(PlayerInstanceVo, Level, Star, Gradation, SelfPosition, AcademyId)};
  constexpr int kAwakenedStar = 8;
  PlayerInstanceVo card = dressedFromTable(player.getPlayerId(), skinId);
  // Has to follow the table's values: it replaces the level 1 set by dressedFromTable with the
  // player's own.
  copy(card, player, kDevelopment);
  card.setJuexingStatus(player.getStar() == kAwakenedStar);
  card.setZonghe(rating);
  return card;
}

PlayerInstanceVo dressedFromTable(int playerId, int skinId) {
  PlayerInstanceVo card;
  PlayerData::getInstance()->getPlayerInfoById(playerId, card);
  card.setLevel(1);
  card.setSkinId(skinId);
  // A provisional rating from the table, which dressed() replaces with the one it is given.
  card.setZonghe(card.getCommentBase());
  return card;
}

}  // namespace skins
