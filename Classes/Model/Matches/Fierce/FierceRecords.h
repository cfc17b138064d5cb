#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/TeamRecords.h"

struct FierceLevelVo : BaseObject {
  enum Open { Locked, Ready, Cleared };

  FIELD(int, Id)
  FIELD(int, PlotId)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, PreDesc)  // condition for opening the level
  FIELD(int, OpenStatus)
  FIELD(int, FinishStatus)  // 1: all its matches were won, so the level can be swept
};

struct FiercePlayerVo : BaseObject {
  FIELD(std::string, Uid)  // "": nobody has this position yet
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  FIELD(int, Score)
  FIELD(int, SuperStar)  // 1: a hired star
};

// One of the three positions of the user's team, with the opponent that it plays against.
struct FierceUserMatchVo : BaseObject {
  FIELD(int, Type)         // 1: the user; 2 and 3: his friends
  FIELD(int, MatchStatus)  // not 0: the match was played
  Ref<FiercePlayerVo> home = make<FiercePlayerVo>(), away = make<FiercePlayerVo>();
};

// The state of the challenge.
struct FierceHomeVo : BaseObject {
  enum Challenge { Waiting, Open, Done, NoneLeft };

  FIELD(int, MatchStatus)  // 1: a level is being played
  FIELD(std::string, ActivityTime)
  FIELD(int, Count)  // number of levels that can still be started
  FIELD(int, MaxCount)
  FIELD(int, AwardStatus)
  FIELD(int, CostDiamond)  // price of a sweep
  FIELD(int, Win)          // matches won in the level that is being played
  FIELD(int, Fail)
  FIELD(int, MatchCount)
  FIELD(int, MaxMatchCount)
  FIELD(int, InspireCount)
  FIELD(int, MaxInspireCount)
  FIELD(int, InspireSatus)  // 1: the friends were encouraged
  FIELD(int, HelpDiamond)
  FIELD(int, HelpStatus)       // not 0: a star was hired
  FIELD(int, MatchingTime)     // seconds until friends can be matched again
  FIELD(int, MatchTime)        // seconds until the next match
  FIELD(int, LastMatchStatus)  // a value of Challenge
  Dictionary<FierceLevelVo> levelDic;
  Dictionary<FierceUserMatchVo> userMatchDic;  // by position, from 0
};

struct FierceFriendVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Icon)
  FIELD(int, Level)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  FIELD(int, Count)  // number of invitations
  FIELD(int, MaxCount)
  FIELD(int, MatchStatus)  // 1: can't be invited
  Dictionary<HonourInfoVo> honourDic;

  bool isFree() const { return getMatchStatus() != 1 && getCount() < getMaxCount(); }
};

struct FierceAwardVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> propDic;
};
