#pragma once
#include "Net/BaseModel.h"

// The goods that an entry has by itself, not in a list; empty ones where it has none.
inline Ref<GoodsExVo> readOneGoods(const Json::Value& entry) {
  Json::Value one(Json::arrayValue);
  if (entry.isObject()) one.append(entry);
  Dictionary<GoodsExVo> goods;
  BaseModel::parseCommonAward(one, goods);
  return goods.empty() ? make<GoodsExVo>() : Ref(goods.first());
}
