#pragma once
#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"

// The picture of goods with their number, so many points wide. With a touch priority a tap tells what they are.
Ref<TapItem> goodsPicture(const GoodsVo& goods, float width, int priority = 0);
