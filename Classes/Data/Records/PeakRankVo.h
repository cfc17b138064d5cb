#pragma once
#include "Data/Records/TeamRecords.h"

// A row of a ranking: of the peak arena, the fitness centre or the tourism stories.
struct PeakRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  FIELD(int, PeakNum)  // what it is ranked by
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// What a band of ranks wins there.
struct PeakAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, LastRank)
  FIELD(int, TopRank)
  FIELD(int, AwardType)  // 2: of the arena's losing side
  PackageVo awardPackage;
};
