#pragma once
#include <concepts>
#include <vector>

#include "Data/Records/GoodsExVo.h"

// Goods to show: made from a vector or dictionary of goods, or from a single one. Null gives an empty list.
struct GoodsList : std::vector<Ref<GoodsVo>> {
  GoodsList() = default;
  template <std::derived_from<GoodsVo> G>
  GoodsList(const Ref<G>& one) {
    if (one) push_back(one);
  }
  template <std::derived_from<GoodsVo> G>
  GoodsList(const std::vector<Ref<G>>& goods) : vector(goods.begin(), goods.end()) {}
  template <std::derived_from<GoodsVo> G, class K>
  GoodsList(const Dictionary<G, K>& goods) {
    for (auto [key, one] : goods) push_back(Ref<GoodsVo>(&one));
  }
};
