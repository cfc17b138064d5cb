/*
 * Looks up the cost of a star level by the star and a flag.
 */
#include "Data/Players/PlayerStarupCost.h"

namespace {

constexpr Field kCost[] = {FIELDS(PlayerStarupCostVo, Prop, GoldNum, MinPlayerLevel, SkillLevel)};
const Table<PlayerStarupCostVo> table{Db::Player, "common_player_star_levelup_cost", kCost};

}  // namespace

void PlayerStarupCost::getPlayerStarupCost(int baseStar3, int star, PlayerStarupCostVo& cost) {
  // For any flag other than 0 or 1 the cost stays unchanged.
  if (baseStar3 == 0 || baseStar3 == 1) table.one(cost, "where base_star_3 = ? and star = ?", baseStar3, star);
}
