#pragma once
#include "Data/Records/GoodsExVo.h"

// A prize of a pool, with its goods.
struct FootballPrizeVo : BaseObject {
  FIELD(int, PrizeNum)            // how many are left; -1: no limit
  FIELD(int, Vip)                 // the VIP level that it asks for; 0: none
  Dictionary<GoodsExVo> propDic;  // 0, 1, 2 ...
};
