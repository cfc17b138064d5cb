/*
 * Serves the sublimation levels from a table that is kept after the first read. The total of gems
 * is summed by a query.
 */
#include "Data/Players/PlayerSublimeData.h"

namespace {

using Vo = PlayerSublimeVo;
// These members already contain an underscore, so Star_Prop would be turned into star__prop. Hence
// the explicit names.
constexpr Field kLevel[] = {FIELDS(PlayerSublimeVo, Id, Level, Coin),
                            {"star_prop", &Vo::mStar_Prop},
                            {"rise_prop", &Vo::mRise_Prop},
                            {"add_value", &Vo::mAdd_Value},
                            {"add_value_pre", &Vo::mAdd_Value_Pre}};
const Table<Vo> table{Db::Player, "common_player_rise", kLevel};

}  // namespace

const Dictionary<Vo>& PlayerSublimeData::getAllPlayerSublineData() {
  return levels_.get([](auto& levels) { table.all(levels, &Vo::mLevel); });
}

void PlayerSublimeData::getPlayerSublimeData(int level, Vo& sublimation) {
  const Vo* found = level > 0 ? getAllPlayerSublineData().at(level) : nullptr;
  // An unknown level resets the whole record, so no values of an earlier level remain.
  sublimation = found ? *found : Vo();
}

int PlayerSublimeData::getPlayerCostRiseGem(int level) {
  return config::integer(Db::Player, "select sum(rise_prop) from common_player_rise where status = 1 and level <= ?",
                         level);
}
