#pragma once
#include "Data/Record.h"

// A number of goods of one kind: GoodsVo(goods::kItem, item::kDiamond, 40).
struct GoodsVo : BaseObject {
  GoodsVo() = default;
  GoodsVo(int type, int id, int num = 0) : mGoodsId(id), mGoodsNum(num), mGoodsType(type) {}

  FIELD(long long, Id)
  FIELD(int, GoodsId)
  FIELD(int, GoodsNum)
  FIELD(int, GoodsType)  // kind of the goods, which decides their picture and name
  FIELD(long long, Level)
  FIELD(long long, BigNum)
};
