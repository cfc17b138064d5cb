/*
 * Reads the cost and the conditions of raising a card's star, chosen by its star and the baseStar3
 * flag.
 */
#include "Data/Growth/PlayerStarupCost.h"

namespace {

constexpr FieldOf<PlayerStarupCostVo> kPlayerStarupCostFields[] = {
    FIELDS(PlayerStarupCostVo, Prop, GoldNum, MinPlayerLevel, SkillLevel)};
const Table<PlayerStarupCostVo> playerStarupCostTable{Db::Player, "common_player_star_levelup_cost",
                                                      kPlayerStarupCostFields};

}  // namespace

void PlayerStarupCost::getPlayerStarupCost(int baseStar3, int star, PlayerStarupCostVo& cost) {
  // With another value no query is made and the cost stays as the caller passed it.
  if (baseStar3 == 0 || baseStar3 == 1)
    playerStarupCostTable.one(cost, "where base_star_3 = ? and star = ?", baseStar3, star);
}
