#pragma once
#include <vector>

#include "Data/Records/ActivityLotteryVo.h"

// Returns the width of each outcome's segment on the bar of 540 points. It follows the probability, but is at least a
// tenth.
std::vector<int> oddsWidths(const ActivityLotteryVo& quiz);
