#pragma once
#include "Data/Records/PeakRankVo.h"

// Bands of ranks ("topRank", "lastRank") with their "propList", by place, in place of what was there.
void readRankAwards(const Json::Value& bands, Dictionary<PeakAwardVo>& awards, int awardType = 1);
