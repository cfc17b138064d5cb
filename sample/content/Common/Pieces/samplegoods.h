#pragma once
#include "Data/Records/GoodsExVo.h"

inline Ref<GoodsExVo> sampleGoods(int type, int id, int count) {
  const auto goods = make<GoodsExVo>();
  goods->setGoodsType(type);
  goods->setGoodsId(id);
  goods->setGoodsNum(count);
  return goods;
}

inline Ref<GoodsExVo> sampleItem(int id, int count) { return sampleGoods(3, id, count); }
