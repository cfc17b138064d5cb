#pragma once
#include <vector>

#include "Data/Records/ActivityLotteryVo.h"

// How wide the segment of each outcome is on the bar of 540 points: by its probability, but never below a tenth.
std::vector<int> oddsWidths(const ActivityLotteryVo& quiz);
