#pragma once
#include "Data/Records/PeakRankVo.h"

// Bands of ranks ("topRank", "lastRank") with their "propList", by place, in place of what was there. Places count from
// 0, and so do the awards' ids, unless the competition names its titles and badges after them:
//   readRankAwards(list(data, "awardList"), awardDic, {.firstId = 1});
struct RankAwardsForm {
  int awardType = 1, firstId = 0;
};
void readRankAwards(const Json::Value& bands, Dictionary<PeakAwardVo>& awards, const RankAwardsForm& form = {});
