#pragma once
#include "Data/Table.h"

// One level of the stadium's advertising building.
struct AdCenterVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(std::string, Size)
  FIELD(int, Icon)       // picture "advertiseLevel%d.png"
  FIELD(int, Condition)  // fans needed
  FIELD(std::string, Desc)
  FIELD(int, Coin)
  FIELD(int, LevelTime)  // minutes
  FIELD(int, Diamond)    // price of each minute that is skipped
  FIELD(int, Gainfans)
};

class AdvertiseData : public Reader<AdvertiseData> {
 public:
  void getAdvertiseDataByLevel(int level, AdCenterVo& record);
  void getAllAdvertiseData(Dictionary<AdCenterVo>& levels);  // by level
  int getAdvertiseMaxLevel();
  int getLevelTimeByLevel(int level);
};
