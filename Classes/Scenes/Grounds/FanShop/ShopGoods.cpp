/*
 * Turns a goods record into pictures and texts for the cells of the fan shop, with fallbacks for
 * unknown numbers.
 */
#include "Scenes/Grounds/FanShop/ShopGoods.h"

#include "Base/Texts.h"

// Pictures exist here for qualities 1 to 4. Quality 7 with the default fallback gives
// "headlight1.png".
std::string qualityLight(const BallfanChuangkouVo& goods, int otherwise) {
  const int quality = goods.getGquality();
  return formatted("headlight%d.png", quality >= 1 && quality <= 4 ? quality : otherwise);
}

void showShopGoods(Widget& cell, const BallfanChuangkouVo& goods, int count) {
  cell.get<ImageView>("goodsBg")->load(qualityLight(goods));
  cell.get<TextView>("goodsName")->setText(goods.getGname());
  cell.get<ImageView>("goodsPhoto")->load(texts::ballfanStore("goodsPhoto", goods.getGicon()));
  cell.get<TextView>("goodsNum")->setText(texts::ballfanStore("goodsNum", count));
}

void showGoodsType(TextView& label, const BallfanChuangkouVo& goods) {
  constexpr const char* kTypes[] = {"ballcloth", "wear", "train"};
  // Types count from 1, the array from 0, hence the range check before type - 1. Any other type
  // clears the label.
  const int type = goods.getGtype();
  label.setText(type >= 1 && type <= 3 ? texts::ballfanStore(kTypes[type - 1]) : "");
}
