/*
 * Reads the training levels of coaches and converts a total training time into the level reached.
 */
#include "Data/Coaches/CoachLevel.h"

namespace {

constexpr FieldOf<CoachLevelVo> kCoachLevelFields[] = {FIELDS(CoachLevelVo, Id, Level, LevelTime)};
const Table<CoachLevelVo> coachLevelTable{Db::Cache, "common_coach_level", kCoachLevelFields};

}  // namespace

void CoachLevel::getCoachLevelDic(Dictionary<CoachLevelVo>& levels) {
  coachLevelTable.all(levels, &CoachLevelVo::mLevel);
}

int CoachLevel::getLevelByLevelTime(int levelTime) {
  // level_time is a running total, so the highest threshold not above the given time decides. With
  // totals 0, 100 and 250 for levels 1 to 3, a time of 180 gives level 2 and exactly 250 gives
  // level 3.
  return config::integer(Db::Cache, "select max(level) from common_coach_level where level_time <= ?", levelTime);
}
