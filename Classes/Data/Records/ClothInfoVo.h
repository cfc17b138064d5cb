#pragma once
#include "Data/Record.h"

// A kit that the club owns.
struct ClothInfoVo : BaseObject {
  FIELD(int, DebrisId)
  FIELD(int, Level)  // -1: not made yet
  FIELD(int, Num)
  FIELD(int, LevelStatus)
  FIELD(int, UserStatus)  // 1: worn
};
inline constexpr FieldOf<ClothInfoVo> kClothInfo[] = {
    FIELDS(ClothInfoVo, DebrisId, Level, Num, LevelStatus, UserStatus)};
