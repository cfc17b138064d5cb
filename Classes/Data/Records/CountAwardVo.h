#pragma once
#include "Data/Records/GoodsExVo.h"

// A reward for a number of days, tasks or draws.
struct CountAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Count)   // number needed
  FIELD(int, Status)  // 0: can't be claimed, 1: can be claimed, 2: claimed, 3: its month is over
  Dictionary<GoodsExVo> goodsDic;
};
