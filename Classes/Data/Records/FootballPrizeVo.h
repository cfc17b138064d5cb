#pragma once
#include "Data/Records/GoodsExVo.h"

// A prize of a pool, with its goods.
struct FootballPrizeVo : BaseObject {
  FIELD(int, PrizeNum)            // number left; -1: no limit
  FIELD(int, Vip)                 // VIP level needed; 0: none
  Dictionary<GoodsExVo> propDic;  // by index
};
