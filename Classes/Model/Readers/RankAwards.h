#pragma once
#include "Data/Records/PeakRankVo.h"

// Reads the rewards of a ranking: bands of ranks ("topRank", "lastRank") with their "propList". They replace the old
// ones. The keys and the rewards' ids count from 0. If a competition selects its titles and badges by the ids, they can
// begin at 1:
//   readRankAwards(list(data, "awardList"), awardDic, {.firstId = 1});
struct RankAwardsForm {
  int awardType = 1, firstId = 0;
};
void readRankAwards(const Json::Value& bands, Dictionary<PeakAwardVo>& awards, const RankAwardsForm& form = {});
