#pragma once
#include "Data/Table.h"

struct CoachLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, LevelTime)  // total training time up to this level
};

class CoachLevel : public Reader<CoachLevel> {
 public:
  void getCoachLevelDic(Dictionary<CoachLevelVo>& levels);
  int getLevelByLevelTime(int levelTime);  // level reached with this training time
};
