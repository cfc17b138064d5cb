#pragma once
#include "Control/TapItem.h"
#include "Data/GoodsVo.h"

// The picture of goods with their number, so many points wide.
Ref<TapItem> goodsPicture(const GoodsVo& goods, float width);
