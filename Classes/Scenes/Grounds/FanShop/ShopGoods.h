#pragma once
#include "Base/Texts.h"
#include "Model/Grounds/FanShop/BallfanRecords.h"
#include "engine/ui/widgets.h"

// Shared by the screens of the fan shop.

std::string qualityLight(const BallfanChuangkouVo& goods, int otherwise = 1);  // name of the picture behind the goods
void showShopGoods(Widget& cell, const BallfanChuangkouVo& goods, int count);  // fills in light, name, photo and count
void showGoodsType(TextView& label, const BallfanChuangkouVo& goods);

// Returns the window or offer that a tapped widget has as user object, or null for a lock without a window.
inline Ref<BallfanChuangkouVo> windowOf(const Widget* tapped) {
  return Ref<BallfanChuangkouVo>(as<BallfanChuangkouVo>(tapped->userObject()));
}
