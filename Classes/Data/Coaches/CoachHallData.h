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

// A slot for a coach that the coach hall opens.
struct CoachHallBitVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)       // slot 1: among the club's coaches, 2: for training, 3: for recruiting
  FIELD(int, CoachType)  // number of the slot within its type
  FIELD(int, OpenLevel)  // level of the hall that opens the slot
};

class CoachHallData : public Reader<CoachHallData> {
 public:
  void getCoachHallDataByLevel(int level, CoachHallVo& hall);
  void getAllCoachHallData(Dictionary<CoachHallVo>& levels);
  int getCoachHallMaxLevel();
  void getCoachHallBitDataByType(int type, Dictionary<CoachHallBitVo>& places);  // by index
};
