#pragma once
#include "Base/Texts.h"
#include "Model/Grounds/FanShop/BallfanRecords.h"
#include "engine/ui/widgets.h"

// What the screens of the fan shop show alike.

std::string qualityLight(const BallfanChuangkouVo& goods, int otherwise = 1);  // the picture behind them
void showShopGoods(Widget& cell, const BallfanChuangkouVo& goods, int count);  // light, name, photo and count
void showGoodsType(TextView& label, const BallfanChuangkouVo& goods);

// The window or offer that a tapped widget carries; none for a lock without a window.
inline Ref<BallfanChuangkouVo> windowOf(const Widget* tapped) {
  return Ref<BallfanChuangkouVo>(as<BallfanChuangkouVo>(tapped->userObject()));
}
