#pragma once
#include "Data/Record.h"

// So many goods of one kind.
struct GoodsVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, GoodsId)
  FIELD(int, GoodsNum)
  FIELD(int, GoodsType)  // the kind, by which widgets choose picture and name
  FIELD(long long, Level)
  FIELD(long long, BigNum)
};
