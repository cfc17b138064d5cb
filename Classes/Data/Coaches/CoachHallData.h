#pragma once
#include "Data/Table.h"

// A level of the coach hall.
struct CoachHallVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Icon)  // picture "coachlevel%d.png"
  FIELD(std::string, Desc)
  FIELD(int, Coin)
  FIELD(int, LevelTime)  // minutes
  FIELD(int, Diamond)    // for each minute that is skipped
};

// A place that the coach hall opens.
struct CoachHallBitVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)       // 1: among the club's coaches, 2: for training, 3: for recruiting
  FIELD(int, CoachType)  // its number within the type
  FIELD(int, OpenLevel)  // of the hall
};

class CoachHallData : public Reader<CoachHallData> {
 public:
  void getCoachHallDataByLevel(int level, CoachHallVo& hall);
  void getAllCoachHallData(Dictionary<CoachHallVo>& levels);
  int getCoachHallMaxLevel();
  void getCoachHallBitDataByType(int type, Dictionary<CoachHallBitVo>& places);  // 0, 1, 2 ...
};
