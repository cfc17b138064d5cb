#pragma once
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/widgets.h"

// Adds a prize's picture and number to the gift on a tree. The picture's user object is the record for showGoodsInfo().
// Some kinds of goods have only the number.
ImageView* addLuckyTreeIcon(Widget& gift, const GoodsExVo& goods);
