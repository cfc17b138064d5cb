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
  FIELD(int, PeakNum)  // number that decides the rank
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// The award for a range of ranks.
struct PeakAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, LastRank)
  FIELD(int, TopRank)
  FIELD(int, AwardType)  // 2: for the arena's losing side
  PackageVo awardPackage;
};
