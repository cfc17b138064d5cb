#pragma once
#include "Control/TapItem.h"

struct PlayerInstanceVo;

namespace gained {

// The large card of what the club has just got, at level 1, for a RecruitShow. A tap on a touchable one opens its
// screen.
Ref<TapItem> card(int goodsType, int goodsId, bool touchable = false);
Ref<TapItem> card(const PlayerInstanceVo& player);  // as he is

}  // namespace gained
