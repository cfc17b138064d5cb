#pragma once
#include <vector>

#include "Data/Records/PeakRankVo.h"

// A match that was played in the arena; "atk" is the club of side 1.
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
  FIELD(int, Win)     // his wins in a row
};

// How the contest of the two sides stands.
struct PeakArenaVo : BaseObject {
  enum Phase { SignUp = 1, Running = 2, Result = 3 };
  enum Side { NoSide = 0, Attack = 1, Defend = 2 };

  FIELD(int, OpenStatus)         // a Phase
  FIELD(long long, RemaingTime)  // seconds of the phase
  FIELD(int, PeakId)             // the player's Side
  FIELD(int, AtkScore)
  FIELD(int, DefScore)
  FIELD(int, Inspire)     // left
  FIELD(int, InspireAdd)  // percent
  FIELD(int, MatchTime)
  FIELD(int, MyRank)
  FIELD(int, MyScore)
  FIELD(int, InspireDiamond)
  FIELD(int, MatchDiamond)
  FIELD(int, PropNum)
  FIELD(int, PeakCount)         // 2: double rewards
  FIELD(int, CoachSweepStatus)  // 1: the assistant plays for the club
  FIELD(int, MaxFreeCount)
  FIELD(int, FreeCount)  // used
  FIELD(int, MaxDiamondCount)
  FIELD(int, DiamondCount)  // bought

  Dictionary<PeakRankVo> rankListDic;  // by rank
  std::vector<Ref<PeakMatchVo>> teamMatchArray;

  long long freeLeft() const { return static_cast<long long>(getMaxFreeCount()) - getFreeCount(); }
};
