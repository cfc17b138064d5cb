#pragma once
#include "Data/Table.h"

// A level of the manager office.
struct ManagerBuildingVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, OpenLevel)  // stadium level needed
  FIELD(int, Icon)       // picture "managerlevel%d.png"
  FIELD(std::string, Desc)
  FIELD(int, Coin)
  FIELD(int, LevelTime)  // minutes
  FIELD(int, Diamond)    // price of each minute that is skipped
};

class ManagerBuildingData : public Reader<ManagerBuildingData> {
 public:
  void getManagerBuildingDataByLevel(int level, ManagerBuildingVo& office);
  void getAllManagerBuildingData(Dictionary<ManagerBuildingVo>& levels);
  int getManagerBuildingMaxLevel();
  int getOpenLevel(int level);  // stadium level needed for an office level
};
