/*
 * Holds counters of a club and the table that lists them by field.
 */
#pragma once
#include "Data/Record.h"

// The number of titles that the club has won.
struct HonorRoomVo : BaseObject {
  FIELD(int, ChamCup)
  FIELD(int, FaCup)
  FIELD(int, SuperLeague)
  FIELD(int, GradeALeague)
  FIELD(int, GradeBLeague)
  FIELD(int, GradeCLeague)
  FIELD(int, UefaCup)
  FIELD(int, Cost)
  FIELD(int, KuafuCount)
};
// A field added to the struct must be listed here too, or code that walks the table misses it.
inline constexpr FieldOf<HonorRoomVo> kHonorRoom[] = {FIELDS(HonorRoomVo, ChamCup, FaCup, SuperLeague, GradeALeague,
                                                             GradeBLeague, GradeCLeague, UefaCup, Cost, KuafuCount)};
