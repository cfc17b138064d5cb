#pragma once
#include <vector>

#include "Data/Items/FetterGiftData.h"

// The first gifts of a day bring their full experience, the later ones less. "need" is the experience that is missing
// to the next breakthrough; no more gifts are spent than it takes.

struct OneKeyGiftVo {
  int propId, propNum;
  long long addExp;
  int idx;  // index among all gifts
};

long long giftExp(const PlayerFetterGiftVo& gift, int count);
// Returns the number of gifts that cover "need", even if the club owns fewer.
int usefulGifts(const PlayerFetterGiftVo& gift, long long need);
// Goes through the gifts in their order, and takes as many of each as are owned and useful.
std::vector<OneKeyGiftVo> chooseGifts(const Dictionary<PlayerFetterGiftVo>& gifts, long long need);
