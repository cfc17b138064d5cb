#pragma once
#include "Control/TapItem.h"

struct PlayerInstanceVo;

namespace gained {

// Returns the large card of something that the club has just got, at level 1, for a RecruitShow. A tap on a "touchable"
// card opens its screen.
Ref<TapItem> card(int goodsType, int goodsId, bool touchable = false);
Ref<TapItem> card(const PlayerInstanceVo& player);  // with the player's present values

}  // namespace gained
