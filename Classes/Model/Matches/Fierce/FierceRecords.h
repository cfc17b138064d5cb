#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/TeamRecords.h"

struct FierceLevelVo : BaseObject {
  enum Open { Locked, Ready, Cleared };

  FIELD(int, Id)
  FIELD(int, PlotId)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, PreDesc)  // what opens it
  FIELD(int, OpenStatus)
  FIELD(int, FinishStatus)  // 1: won throughout, so it can be swept
};

struct FiercePlayerVo : BaseObject {
  FIELD(std::string, Uid)  // "": the position is free
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  FIELD(int, Score)
  FIELD(int, SuperStar)  // 1: hired
};

// A position of the team, and whom it meets.
struct FierceUserMatchVo : BaseObject {
  FIELD(int, Type)         // 1 the player, 2 and 3 his friends
  FIELD(int, MatchStatus)  // not 0: it has been played
  Ref<FiercePlayerVo> home = make<FiercePlayerVo>(), away = make<FiercePlayerVo>();
};

// The challenge as it stands.
struct FierceHomeVo : BaseObject {
  enum Challenge { Waiting, Open, Done, NoneLeft };

  FIELD(int, MatchStatus)  // 1: a level is under way
  FIELD(std::string, ActivityTime)
  FIELD(int, Count)  // levels that may still be begun
  FIELD(int, MaxCount)
  FIELD(int, AwardStatus)
  FIELD(int, CostDiamond)  // of a sweep
  FIELD(int, Win)          // these: in the level under way
  FIELD(int, Fail)
  FIELD(int, MatchCount)
  FIELD(int, MaxMatchCount)
  FIELD(int, InspireCount)
  FIELD(int, MaxInspireCount)
  FIELD(int, InspireSatus)  // 1: the friends have been encouraged
  FIELD(int, HelpDiamond)
  FIELD(int, HelpStatus)       // not 0: a star has been hired
  FIELD(int, MatchingTime)     // seconds until friends can be looked for again
  FIELD(int, MatchTime)        // and until the next match
  FIELD(int, LastMatchStatus)  // one of Challenge
  Dictionary<FierceLevelVo> levelDic;
  Dictionary<FierceUserMatchVo> userMatchDic;  // in the order of the positions
};

struct FierceFriendVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Icon)
  FIELD(int, Level)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  FIELD(int, Count)  // how often he has been invited
  FIELD(int, MaxCount)
  FIELD(int, MatchStatus)  // 1: he cannot be invited
  Dictionary<HonourInfoVo> honourDic;

  bool isFree() const { return getMatchStatus() != 1 && getCount() < getMaxCount(); }
};

struct FierceAwardVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> propDic;
};
