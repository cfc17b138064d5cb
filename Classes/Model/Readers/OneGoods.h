#pragma once
#include "Net/BaseModel.h"

// Goods that an entry has by itself, not in a list; none where it has none.
inline Ref<GoodsExVo> readOneAward(const Json::Value& entry) {
  if (!entry.isObject()) return {};
  Json::Value one(Json::arrayValue);
  one.append(entry);
  Dictionary<GoodsExVo> goods;
  BaseModel::parseCommonAward(one, goods);
  return Ref<GoodsExVo>(goods.first());
}

// Empty goods where it has none.
inline Ref<GoodsExVo> readOneGoods(const Json::Value& entry) {
  const Ref<GoodsExVo> goods = readOneAward(entry);
  return goods ? goods : make<GoodsExVo>();
}
