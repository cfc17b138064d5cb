/*
 * Reads the sublimation levels, with their costs and bonuses. The records are held in levels_ and
 * shared by the full list and the lookup of one level, while the number of gems is summed by the
 * database.
 */
#include "Data/Growth/PlayerSublimeData.h"

namespace {

constexpr FieldOf<PlayerSublimeVo> kPlayerSublimeLevelFields[] = {FIELDS(PlayerSublimeVo, Id, Level, Coin),
                                                                  {"star_prop", &PlayerSublimeVo::mStar_Prop},
                                                                  {"rise_prop", &PlayerSublimeVo::mRise_Prop},
                                                                  {"add_value", &PlayerSublimeVo::mAdd_Value},
                                                                  {"add_value_pre", &PlayerSublimeVo::mAdd_Value_Pre}};
const Table<PlayerSublimeVo> playerSublimeTable{Db::Player, "common_player_rise", kPlayerSublimeLevelFields};

}  // namespace

const Dictionary<PlayerSublimeVo>& PlayerSublimeData::getAllPlayerSublineData() {
  return levels_.get([](auto& levels) { playerSublimeTable.all(levels, &PlayerSublimeVo::mLevel); });
}

void PlayerSublimeData::getPlayerSublimeData(int level, PlayerSublimeVo& sublimation) {
  const PlayerSublimeVo* found = level > 0 ? getAllPlayerSublineData().at(level) : nullptr;
  // Level 0 and unknown levels reset the record, so no values of an earlier level remain.
  sublimation = found ? *found : PlayerSublimeVo();
}

int PlayerSublimeData::getPlayerCostRiseGem(int level) {
  // The level itself is included: if levels 1 to 3 cost 5, 10 and 15 gems, level 3 gives 30. Only
  // rows with status 1 count, a condition that the list of levels does not have.
  return config::integer(Db::Player, "select sum(rise_prop) from common_player_rise where status = 1 and level <= ?",
                         level);
}
