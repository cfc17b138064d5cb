#pragma once
#include "Data/Records/GoodsExVo.h"

// A reward for a number of days, tasks or draws.
struct CountAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Count)   // needed
  FIELD(int, Status)  // 0 closed, 1 can be taken, 2 taken, 3 its month is over
  Dictionary<GoodsExVo> goodsDic;
};
