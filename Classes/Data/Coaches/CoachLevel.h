#pragma once
#include "Data/Table.h"

struct CoachLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, LevelTime)  // training time, all levels before included
};

class CoachLevel : public Reader<CoachLevel> {
 public:
  void getCoachLevelDic(Dictionary<CoachLevelVo>& levels);
  int getLevelByLevelTime(int levelTime);  // what a training time has reached
};
