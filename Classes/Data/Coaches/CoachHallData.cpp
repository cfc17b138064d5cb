/*
 * Reads the levels of the coach hall from common_coach_hall, one by number or all of them keyed by
 * level, and finds the highest level.
 */
#include "Data/Coaches/CoachHallData.h"

namespace {

constexpr FieldOf<CoachHallVo> kHall[] = {FIELDS(CoachHallVo, Id, Level, Desc, Coin, LevelTime, Diamond, Icon)};
const Table<CoachHallVo> coachHallTable{Db::Player, "common_coach_hall", kHall};

}  // namespace

void CoachHallData::getCoachHallDataByLevel(int level, CoachHallVo& hall) {
  // The level, not the row id, selects the row; the result is written into the caller's record.
  coachHallTable.one(hall, "where level = ?", level);
}

void CoachHallData::getAllCoachHallData(Dictionary<CoachHallVo>& levels) {
  coachHallTable.all(levels, &CoachHallVo::mLevel);
}

int CoachHallData::getCoachHallMaxLevel() {
  return config::integer(Db::Player, "select max(level) from common_coach_hall");
}
