#pragma once
#include "Data/Records/GoodsExVo.h"

struct LadderMainInfo : BaseObject {
  static constexpr int kGrading = 1, kRegular = 2;
  static constexpr int kFullCount = 10;  // whatever MaxMatchCount says

  FIELD(int, RemainingTime)  // seconds of this phase
  FIELD(int, MatchStatus)    // the phase
  FIELD(int, NewScore)
  FIELD(int, NewRank)  // the tier
  FIELD(std::string, RankDesc)
  FIELD(int, MatchCount)  // matches left
  FIELD(int, MaxMatchCount)
  FIELD(int, CountTime)  // seconds until the next one is regained
  FIELD(int, BuyDiamond)
  FIELD(int, BuyCount)
  FIELD(int, MaxBuyCount)

  bool mayBuy() const { return getBuyCount() < getMaxBuyCount(); }
  // Time passes. The answer is the time until all matches were back at its last second; below 0: none is missing.
  long long regain(long long seconds = 1);
};

// A tier.
struct LadderRankListVo : BaseObject {
  static constexpr int kOpenEnded = -1;
  FIELD(int, Type)
  FIELD(int, TopScore)   // its lowest score
  FIELD(int, LastScore)  // its highest
  FIELD(std::string, Name)
};
inline constexpr FieldOf<LadderRankListVo> kLadderTier[] = {FIELDS(LadderRankListVo, Type, TopScore, LastScore, Name)};

struct LadderMatchListVo : BaseObject {
  FIELD(int, Count)  // the match's number in its phase, from 1
  FIELD(int, Score)  // after it
  FIELD(int, WinStatus)
};
inline constexpr FieldOf<LadderMatchListVo> kLadderMatch[] = {FIELDS(LadderMatchListVo, Count, Score, WinStatus)};

// The scores of one part of the season.
struct LadderMatchLogVo : BaseObject {
  static constexpr int kPresent = 1, kOther = 2;
  FIELD(int, Type)
  FIELD(int, WinNum)
  FIELD(int, FailNum)
  FIELD(int, MinScore)
  FIELD(int, MaxScore)
  Dictionary<LadderMatchListVo> matchListDic;  // by place
};

struct LadderResultVo : BaseObject {
  FIELD(int, MyRank)  // 0: none
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, TeamUid)
  Dictionary<GoodsExVo> propDic;
};

struct LadderRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(int, Score)
  FIELD(std::string, TypeDesc)  // the tier's name
  FIELD(int, Type)
};

struct LadderAwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  Dictionary<GoodsExVo> propDic;
};

// One of two clubs that were matched.
struct LadderRoleVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, Score)
  FIELD(int, Rank)  // the tier
};
Ref<LadderRoleVo> readLadderRole(const Json::Value& data, const std::string& side);  // "atk" or "def"
