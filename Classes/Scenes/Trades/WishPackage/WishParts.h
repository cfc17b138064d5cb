#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsExVo.h"

class Widget;

// Helpers that the panel of the wish packages shares with its pop.
namespace wish {

constexpr int kSlots = 6;

// Returns an icon with the number of goods. On a package, the number has a plate of its own.
Ref<TapItem> icon(const GoodsExVo& goods, float width);
// Replaces the icon in the middle of a slot. With "plate", a package also gets a background.
TapItem* fill(Widget& slot, const GoodsExVo& goods, bool plate = false);
void clear(Widget& slot);
void showDiamonds(Widget& slot, int diamonds);

// Splits a choice like "3-7-12" into one id for each slot, with 0 for an empty slot.
std::vector<int> chosen(const std::string& idStr);
// Joins the ids of a choice in ascending order, without the empty slots.
std::string textOf(std::vector<int> wishes);

}  // namespace wish
