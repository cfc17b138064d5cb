#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsExVo.h"

class Widget;

// What the panel of the wish packages and its pop show alike.
namespace wish {

constexpr int kSlots = 6;

// Goods with their number, which packages have on a plate of their own.
Ref<TapItem> icon(const GoodsExVo& goods, float width);
// In the middle of a slot, in place of what was there; packages may lie on a plate.
TapItem* fill(Widget& slot, const GoodsExVo& goods, bool plate = false);
void clear(Widget& slot);
void showDiamonds(Widget& slot, int diamonds);

// The wishes of "3-7-12", with 0 for each that is missing.
std::vector<int> chosen(const std::string& idStr);
// The same as a text: in order, without the missing ones.
std::string textOf(std::vector<int> wishes);

}  // namespace wish
