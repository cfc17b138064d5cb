#pragma once
#include "Data/Table.h"

// A level of the infirmary.
struct InfirmaryVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Icon)  // picture "infirmarylevel%d.png"
  FIELD(std::string, Desc)
  FIELD(int, Coin)
  FIELD(int, LevelTime)  // minutes
  FIELD(int, Diamond)    // price of each minute that is skipped
  FIELD(int, MakeTime)
};

class InfirmaryData : public Reader<InfirmaryData> {
 public:
  void getInfirmaryDataByLevel(int level, InfirmaryVo& infirmary);
  void getAllInfirmaryData(Dictionary<InfirmaryVo>& levels);
  int getInfirmaryMaxLevel();
  int getMakeTimeByLevel(int level);
};
