/*
 * Builds a computer team from two sources. The lineup row gives the formation and each card's
 * player id, star and level; the player table then supplies what belongs to the player himself. If
 * no row has the lineup id, the battle record is left as it was.
 */
#include "Data/Campaigns/PvePlayer.h"

#include "Data/Players/PlayerData.h"
#include "engine/base/text.h"

namespace {

// Gives column 0 to the formation and then three columns to each of 11 players, 34 in all: player
// 1 has columns 1 to 3 and player 11 has 31 to 33.
const std::string lineup = [] {
  std::string sql = "select format_id";
  for (int i = 1; i <= 11; ++i) sql += formatted(",player%d,player_star%d,player_level%d", i, i, i);
  return sql + " from common_pve_player where id = ?";
}();

// Leaves id, star and level alone, since those come from the lineup.
void showAs(PlayerInstanceVo& card, const PlayerInstanceVo& known) {
  card.setBattleId(known.getBattleId());
  card.setName(known.getName());
  card.setClub(known.getClub());
  card.setClubAdd(known.getClubAdd());
  card.setImage(known.getImage());
  card.setCommentBase(known.getCommentBase());
  card.setSelfPosition(known.getSelfPosition());
  card.setSex(known.getSex());
  card.setLegend(known.getLegend());
  card.setRoad(known.getRoad());
  card.setSkillId1(known.getSkillId1());
  card.setSkillId2(known.getSkillId2());
  card.setSkillId3(known.getSkillId3());
}

}  // namespace

void PvePlayer::getPvePlayers(int lineupId, PlayerBattleVo& battle) {
  config::query(
      Db::Cache, lineup,
      [&](const config::Row& row) {
        battle.setFormationId(row.integer(0));
        int column = 1;
        // Must read id, star and level in the order of the query, and battle.players may hold no
        // more than 11 cards.
        for (PlayerInstanceVo& card : battle.players) {
          card.setPlayerId(row.integer(column++));
          card.setStar(row.integer(column++));
          card.setLevel(row.integer(column++));
          // A new record for each card keeps one player's data from reaching the next.
          PlayerInstanceVo known;
          PlayerData::getInstance()->getPlayerInfoById(card.getPlayerId(), known);
          showAs(card, known);
        }
        return false;
      },
      lineupId);
}
