#pragma once
#include "Net/BaseModel.h"

// Goods that an answer has by themselves, not in a list; none for anything else.
inline Ref<GoodsExVo> readOneAward(const Json::Value& entry) {
  if (!entry.isObject()) return {};
  Json::Value one(Json::arrayValue);
  one.append(entry);
  Dictionary<GoodsExVo> goods;
  BaseModel::parseCommonAward(one, goods);
  return Ref<GoodsExVo>(goods.first());
}
