#pragma once
#include "Data/Table.h"

// A level of the fan shop.
struct BallfanStoreVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Icon)  // picture "ballfanLevel%d.png"
  FIELD(std::string, Desc)
  FIELD(int, Coin)
  FIELD(int, RequireFans)
  FIELD(int, LevelTime)  // minutes
  FIELD(int, Diamond)    // price of each minute that is skipped
  FIELD(int, BaseFlow)
};

class BallfanStoreData : public Reader<BallfanStoreData> {
 public:
  void getBallfanStoreDataByLevel(int level, BallfanStoreVo& shop);
  void getAllBallfanStoreData(Dictionary<BallfanStoreVo>& levels);
  int getAdvertiseMaxLevel();
  int getLevelTimeByLevel(int level);
};
