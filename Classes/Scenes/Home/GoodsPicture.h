#pragma once
#include "Control/TapItem.h"
#include "Data/GoodsVo.h"

// The picture of goods with their number, so many points wide. With a touch priority a tap tells what they are.
Ref<TapItem> goodsPicture(const GoodsVo& goods, float width, int priority = 0);

// A box that waits to be opened rocks; the others stand still.
void rock(Node& box, bool rocks);
