#pragma once
#include "Data/Coaches/CoachData.h"

// A club's progress with one of its coaches.
struct CoachListVo : BaseObject {
  FIELD(int, CoachId)
  FIELD(int, Level)
  FIELD(int, Star)
  FIELD(int, Position)  // 0: none
  FIELD(int, Num)       // spare cards
  FIELD(int, FormatId1)
  FIELD(int, FormatLevel1)
  FIELD(int, FormatId2)
  FIELD(int, FormatLevel2)
  FIELD(int, AwakeLevel)

  // Copies the progress, marks him as owned and not in training, and computes his values again.
  void applyTo(CoachInstanceVo& coach) const;
  Ref<CoachInstanceVo> makeCoach() const;  // the coach has the id 0 if the table does not know him
};

inline constexpr FieldOf<CoachListVo> kCoachListEntry[] = {FIELDS(CoachListVo, CoachId, Level, Star, Position, Num),
                                                           {"masteryFormat", &CoachListVo::mFormatId1},
                                                           {"masteryLevel", &CoachListVo::mFormatLevel1},
                                                           {"adeptFormat", &CoachListVo::mFormatId2},
                                                           {"adeptLevel", &CoachListVo::mFormatLevel2},
                                                           {"awaken", &CoachListVo::mAwakeLevel}};
