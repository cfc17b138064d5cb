#pragma once
#include "Data/Records/GoodsExVo.h"

// A gift bag: for a code, a team level or the first recharge.
struct ActivityLevelBagVo : BaseObject {
  FIELD(int, LevelId)
  FIELD(std::string, Name)
  FIELD(int, Status)
  FIELD(int, Level)
  Dictionary<GoodsExVo> goodsArray;  // by index
};
