/*
 * Reads skins of players, as single records or as dictionaries. Both dictionary functions share
 * one helper, which sets the bonuses of type 3 and swaps in the result at the end. Lookups of a
 * single skin return the bonuses as they are in the table.
 */
#include "Data/Players/PlayerSkin.h"

#include "Data/Unknown.h"

namespace {

constexpr FieldOf<PlayerSkinVo> kSkin[] = {
    FIELDS(PlayerSkinVo, Id, Icon, BattleId, Type, Name, Desc, NeedNum, AddType1, AddValue1, AddType2, AddValue2),
    {"jump", &PlayerSkinVo::mJumpId}};
const Table<PlayerSkinVo> skins{Db::Player, "common_player_skin", kSkin};
// Relies on JumpId being the last field: before() would also cut off anything added after it.
const Table<PlayerSkinVo> withoutJump{Db::Player, "common_player_skin", Fields(kSkin).before(&PlayerSkinVo::mJumpId)};

void replace(const Table<PlayerSkinVo>& table, PlayerSkin::Skins& into, int PlayerSkinVo::*key, const char* where,
             int value) {
  // Rows are collected in a dictionary of their own. If the database can't be opened, the caller
  // keeps the old content; if no row matches, the caller gets an empty dictionary.
  PlayerSkin::Skins found;
  const auto take = [&](const Ref<PlayerSkinVo>& skin) {
    if (skin->getType() == 3) {
      skin->setAddValue1(5);
      skin->setAddValue2(2);
    }
    // The key is the field that the condition leaves open: the type for the skins of one player,
    // the player id for the skins of one type.
    found.set((*skin).*key, skin);
  };
  if (table.each(take, where, value) != config::Ran::NoOpen) into = found;
}

}  // namespace

void PlayerSkin::getPlayerSkinByPlayerId(int playerId, Skins& all) {
  replace(skins, all, &PlayerSkinVo::mType, "where icon = ?", playerId);
}

void PlayerSkin::getPlayerSkinByType(int type, Skins& all) {
  replace(withoutJump, all, &PlayerSkinVo::mIcon, "where type = ?", type);
}

int PlayerSkin::getPlayerSkinCountByPlayerId(int playerId) {
  return config::integer(Db::Player, "select count(1) from common_player_skin where icon = ?", playerId);
}

void PlayerSkin::getPlayerSkinByPlayerIdAndType(int playerId, int type, PlayerSkinVo& skin) {
  skins.one(skin, "where icon = ? and type = ?", playerId, type);
}

int PlayerSkin::getPlayerSkinTypeById(int id) {
  return config::integer(Db::Player, "select type from common_player_skin where id = ?", id);
}

void PlayerSkin::getPlayerSkinInfoById(int id, PlayerSkinVo& skin) {
  if (!skins.one(skin, "where id = ?", id)) warnUnknown("skin", id);
}
