#pragma once
#include <vector>

#include "Data/Records/PeakRankVo.h"

// A match that was played in the arena. "Atk" is the club of side 1.
struct PeakMatchVo : BaseObject {
  FIELD(std::string, AtkUid)
  FIELD(std::string, DefUid)
  FIELD(int, AtkIcon)
  FIELD(int, DefIcon)
  FIELD(std::string, AtkTeamName)
  FIELD(std::string, DefTeamName)
  FIELD(int, AtkScore)
  FIELD(int, DefScore)
  FIELD(int, AddScore)
  FIELD(int, PeakId)  // the challenger's side
  FIELD(int, Win)     // the challenger's wins in a row
};

// The state of the contest between the two sides.
struct PeakArenaVo : BaseObject {
  enum Phase { SignUp = 1, Running = 2, Result = 3 };
  enum Side { NoSide = 0, Attack = 1, Defend = 2 };

  FIELD(int, OpenStatus)         // a value of Phase
  FIELD(long long, RemaingTime)  // seconds left of the phase
  FIELD(int, PeakId)             // the player's Side
  FIELD(int, AtkScore)
  FIELD(int, DefScore)
  FIELD(int, Inspire)     // inspirations left
  FIELD(int, InspireAdd)  // bonus in percent
  FIELD(int, MatchTime)
  FIELD(int, MyRank)
  FIELD(int, MyScore)
  FIELD(int, InspireDiamond)
  FIELD(int, MatchDiamond)
  FIELD(int, PropNum)
  FIELD(int, PeakCount)         // 2: rewards are doubled
  FIELD(int, CoachSweepStatus)  // 1: the assistant plays for the club
  FIELD(int, MaxFreeCount)
  FIELD(int, FreeCount)  // free challenges used
  FIELD(int, MaxDiamondCount)
  FIELD(int, DiamondCount)  // challenges bought

  Dictionary<PeakRankVo> rankListDic;  // by rank
  std::vector<Ref<PeakMatchVo>> teamMatchArray;

  long long freeLeft() const { return static_cast<long long>(getMaxFreeCount()) - getFreeCount(); }
};
