#pragma once
#include "Data/Records/PeakRankVo.h"

// Reads the rewards of a ranking: bands of ranks ("topRank", "lastRank") with their "propList". They replace the old
// ones. The keys count from 0, and so do the rewards' ids, unless the competition chooses its titles and badges by
// them:
//   readRankAwards(list(data, "awardList"), awardDic, {.firstId = 1});
struct RankAwardsForm {
  int awardType = 1, firstId = 0;
};
void readRankAwards(const Json::Value& bands, Dictionary<PeakAwardVo>& awards, const RankAwardsForm& form = {});
