#pragma once
#include "Model/Countries/Shared/CupRecords.h"

// A place of a past season. Its club stands behind the country's picture.
struct NationFallVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, CountryIcon)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Sid)  // 0 in the first place: nobody has won
  FIELD(int, Channel)
};

// A country that can be chosen.
struct NationGroupVo : BaseObject {
  FIELD(int, ContryId)
  FIELD(std::string, CountryName)
};

struct NationMainVo : CupMainVo {
  static constexpr int kQualifyingOver = 2;  // as MatchStatus; below it the player chooses, plays and buys

  FIELD(int, Fall)  // the present season
  FIELD(int, MaxFall)
  FIELD(int, CountryId)  // below 1: none chosen
  Dictionary<NationFallVo> fallDic;
  Dictionary<Dictionary<NationGroupVo>> groupDic;  // by type, 1 to 5; within it by place in the whole list
};

// A group of one tier.
struct NationTypeGroupVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, MatchGroup)
};

// One group, and which others there are.
struct NationXiaoZuVo : BaseObject {
  FIELD(int, MatchType)                                    // the present round
  FIELD(int, MatchGroup)                                   // in its tier
  FIELD(int, Type)                                         // the tier, from 1
  Dictionary<NationMatchGroupVo> groupDic;                 // by rank
  Dictionary<Dictionary<NationMatchVo>> matchDic;          // by round, then by number
  Dictionary<Dictionary<NationTypeGroupVo>> typeGroupDic;  // by tier, then by place in the whole list
};
