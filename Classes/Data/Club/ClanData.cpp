/*
 * Loads clan emblems by type, and short player records from the club's academy or, for players who
 * are not there, from the player table.
 */
#include "Data/Club/ClanData.h"

#include "Data/CoreHooks.h"

namespace {

constexpr FieldOf<ClanIconVo> kEmblem[] = {FIELDS(ClanIconVo, Id, Icon, Type)};
const Table<ClanIconVo> emblemTable{Db::Cache, "common_corps_two_create_icon", kEmblem};
constexpr FieldOf<PlayerInstanceVo> kPlayer[] = {FIELDS(PlayerInstanceVo, PlayerId, Name, Image)};
const Table<PlayerInstanceVo> players{Db::Player, "common_player_data", kPlayer};

}  // namespace

void ClanData::getClanIconDic(int type, Dictionary<ClanIconVo>& emblems) {
  emblemTable.all(emblems, &ClanIconVo::mId, "where type = ? order by id asc", type);
}

void ClanData::getPlayerInfoById(int playerId, PlayerInstanceVo& player) {
  // Both branches work from kPlayer, so they fill the same fields, and a field added to that list
  // reaches both.
  if (const PlayerInstanceVo* own = coreHooks.club().academy.at(playerId))
    copy(player, *own, kPlayer);
  else
    players.one(player, "where player_id = ?", playerId);
}
