#pragma once
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/widgets.h"

// The picture of a prize, without a board, and its number, on the gift that hangs on a tree. Its user object is what
// showGoodsInfo() tells of it; some kinds of goods have only the number.
ImageView* addLuckyTreeIcon(Widget& gift, const GoodsExVo& goods);
