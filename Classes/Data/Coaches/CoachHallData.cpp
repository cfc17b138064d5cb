#include "Data/Coaches/CoachHallData.h"

namespace {

constexpr Field kHall[] = {FIELDS(CoachHallVo, Id, Level, Desc, Coin, LevelTime, Diamond, Icon)};
constexpr Field kCoachHallPlaceFields[] = {FIELDS(CoachHallBitVo, Id, Type, CoachType),
                                           {"level", &CoachHallBitVo::mOpenLevel}};
const Table<CoachHallVo> coachHallTable{Db::Player, "common_coach_hall", kHall};
const Table<CoachHallBitVo> placeTable{Db::Player, "common_coach_hall_bit", kCoachHallPlaceFields};

}  // namespace

void CoachHallData::getCoachHallDataByLevel(int level, CoachHallVo& hall) {
  coachHallTable.one(hall, "where level = ?", level);
}

void CoachHallData::getAllCoachHallData(Dictionary<CoachHallVo>& levels) {
  coachHallTable.all(levels, &CoachHallVo::mLevel);
}

int CoachHallData::getCoachHallMaxLevel() {
  return config::integer(Db::Player, "select max(level) from common_coach_hall");
}

void CoachHallData::getCoachHallBitDataByType(int type, Dictionary<CoachHallBitVo>& places) {
  placeTable.all(
      places, [at = 0](const auto&) mutable { return at++; }, "where type = ?", type);
}
