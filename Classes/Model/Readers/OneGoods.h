#pragma once
#include "Net/BaseModel.h"

// Reads goods that are a member of an entry instead of a list. Returns null if there are none.
inline Ref<GoodsExVo> readOneAward(const Json::Value& entry) {
  if (!entry.isObject()) return {};
  Json::Value one(Json::arrayValue);
  one.append(entry);
  Dictionary<GoodsExVo> goods;
  BaseModel::parseCommonAward(one, goods);
  return Ref<GoodsExVo>(goods.first());
}

// Does the same, but returns empty goods if there are none.
inline Ref<GoodsExVo> readOneGoods(const Json::Value& entry) {
  const Ref<GoodsExVo> goods = readOneAward(entry);
  return goods ? goods : make<GoodsExVo>();
}
