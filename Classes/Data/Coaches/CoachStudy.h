#pragma once
#include "Data/Table.h"

// A level of a coach's study of a formation.
struct CoachStudyVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, PerValue)
  FIELD(int, AddValue)
  FIELD(int, PropId1)
  FIELD(int, PropNum1)
  FIELD(int, PropId2)
  FIELD(int, PropNum2)
};

class CoachStudy : public Reader<CoachStudy> {
 public:
  void getCoachStudyInfoByLevel(int level, CoachStudyVo& study);
  int getCoachStudyValue(int level, int kind);                    // 1: the percentage, 2: the flat value
  void getTotleStudyProByLevel(int level, IntDictionary& items);  // adds the costs of all levels up to this one
};
