#pragma once
#include <vector>

#include "Data/Items/FetterGiftData.h"

// The first gifts of a day give their full experience, the later ones less. "need" is the experience that is left
// until the next break-through: no gift is spent beyond the one that reaches it.

struct OneKeyGiftVo {
  int propId, propNum;
  long long addExp;
  int idx;  // among all gifts
};

long long giftExp(const PlayerFetterGiftVo& gift, int count);
int usefulGifts(const PlayerFetterGiftVo& gift, long long need);  // however many are owned
// In the order of the gifts, as many of each as are owned and useful.
std::vector<OneKeyGiftVo> chooseGifts(const Dictionary<PlayerFetterGiftVo>& gifts, long long need);
