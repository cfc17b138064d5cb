/*
 * Reads the coach places of the hall and the levels that open them.
 */
#include "Data/Club/CoachHallBit.h"

namespace {

using Vo = CoachHallBitVo;
constexpr Field kPlace[] = {FIELDS(CoachHallBitVo, Id, Type, CoachType), {"level", &Vo::mOpenLevel}};
const Table<Vo> table{Db::Player, "common_coach_hall_bit", kPlace};

}  // namespace

void CoachHallBit::getAllCoachHallBit(Dictionary<Vo>& places) { table.all(places, &Vo::mId); }

// Keyed by coach type, not by id as in getAllCoachHallBit, so the result holds one place for each
// coach type.
void CoachHallBit::getCoachPosOpen(Dictionary<Vo>& places) { table.all(places, &Vo::mCoachType, "where type = 1"); }

int CoachHallBit::getCoachPosOpenLevel(int coachType) {
  return config::integer(Db::Player, "select level from common_coach_hall_bit where type = 1 and coach_type = ?",
                         coachType);
}
