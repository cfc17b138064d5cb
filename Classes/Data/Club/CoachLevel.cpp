/*
 * Reads the coach levels and converts a level time into a level.
 */
#include "Data/Club/CoachLevel.h"

namespace {

constexpr Field kLevel[] = {FIELDS(CoachLevelVo, Id, Level, LevelTime)};
const Table<CoachLevelVo> table{Db::Cache, "common_coach_level", kLevel};

}  // namespace

void CoachLevel::getCoachLevelDic(Dictionary<CoachLevelVo>& levels) { table.all(levels, &CoachLevelVo::mLevel); }

int CoachLevel::getLevelByLevelTime(int levelTime) {
  // The limit is inclusive: if levels 1, 2 and 3 have the times 0, 100 and 300, then 100 and 299
  // both give 2.
  return config::integer(Db::Cache, "select max(level) from common_coach_level where level_time <= ?", levelTime);
}
