/*
 * Reads the costs and power of the skill levels. The record of a level is remembered after its
 * first lookup, while totals are summed by the database at each call.
 */
#include "Data/Players/PlayerSkillProp.h"

namespace {

constexpr FieldOf<PlayerSkillPropVo> kProp[] = {FIELDS(PlayerSkillPropVo, Level, AddValue),
                                                {"add_prob", &PlayerSkillPropVo::mAddProp},
                                                {"prop1", &PlayerSkillPropVo::mPropNum1},
                                                {"prop2", &PlayerSkillPropVo::mPropNum2},
                                                FIELDS(PlayerSkillPropVo, Coin)};
const Table<PlayerSkillPropVo> props{Db::Player, "common_player_skill_prop", kProp};

}  // namespace

void PlayerSkillProp::getPlayerSkillBreakPropByLevel(int level, PlayerSkillPropVo& prop) {
  prop = levels_.get(level, [&] {
    PlayerSkillPropVo row;
    // Level 0 or less needs no query: the untouched new record, all 0, is the answer and replaces
    // the caller's old values.
    if (level > 0) props.one(row, "where level = ?", level);
    return row;
  });
}

void PlayerSkillProp::getTotlePropNumByLevel(int level, int& propNum1, int& propNum2) {
  if (level < 1) propNum1 = propNum2 = 0;
  if (level < 1) return;
  config::query(
      Db::Player, "select sum(prop1), sum(prop2) from common_player_skill_prop where level <= ?",
      [&](const config::Row& row) {
        // If levels 1 to 3 cost 2, 3 and 5 of the first item, level 3 gives 10. Only this callback
        // writes the totals, so they keep their old values if the query can't run.
        propNum1 = row.integer(0);
        propNum2 = row.integer(1);
      },
      level);
}
