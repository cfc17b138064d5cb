#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// Returns the picture of goods with their number, scaled to "width". With a touch priority, a tap shows their
// description.
Ref<TapItem> goodsPicture(const GoodsVo& goods, float width, int priority = 0);
