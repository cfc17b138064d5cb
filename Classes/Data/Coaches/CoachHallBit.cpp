/*
 * Reads the slots that the coach hall opens, from common_coach_hall_bit. The methods differ in the
 * rows they choose and in the key: row id, slot number or a running index.
 */
#include "Data/Coaches/CoachHallBit.h"

namespace {

constexpr FieldOf<CoachHallBitVo> kCoachHallBitPlaceFields[] = {FIELDS(CoachHallBitVo, Id, Type, CoachType),
                                                                {"level", &CoachHallBitVo::mOpenLevel}};
const Table<CoachHallBitVo> coachHallBitTable{Db::Player, "common_coach_hall_bit", kCoachHallBitPlaceFields};

}  // namespace

void CoachHallBit::getAllCoachHallBit(Dictionary<CoachHallBitVo>& places) {
  coachHallBitTable.all(places, &CoachHallBitVo::mId);
}

void CoachHallBit::getCoachPosOpen(Dictionary<CoachHallBitVo>& places) {
  // The slot number is unique only within its type, so it can serve as key because the query is
  // limited to type 1.
  coachHallBitTable.all(places, &CoachHallBitVo::mCoachType, "where type = 1");
}

// This method of CoachHallData is defined here because coachHallBitTable is visible only in this
// file.
void CoachHallData::getCoachHallBitDataByType(int type, Dictionary<CoachHallBitVo>& places) {
  // The counter starts at 0 on each call and numbers the rows as they arrive, so three rows get
  // the keys 0, 1 and 2.
  coachHallBitTable.all(
      places, [at = 0](const auto&) mutable { return at++; }, "where type = ?", type);
}

int CoachHallBit::getCoachPosOpenLevel(int coachType) {
  return config::integer(Db::Player, "select level from common_coach_hall_bit where type = 1 and coach_type = ?",
                         coachType);
}
