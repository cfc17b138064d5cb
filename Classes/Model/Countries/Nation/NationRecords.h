#pragma once
#include "Model/Countries/Shared/CupRecords.h"

// A rank of a past season. The country's picture stands for the club that played for it.
struct NationFallVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, CountryIcon)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Sid)  // 0 for the first rank: nobody has won the season
  FIELD(int, Channel)
};

// A country that the player can choose.
struct NationGroupVo : BaseObject {
  FIELD(int, ContryId)
  FIELD(std::string, CountryName)
};

struct NationMainVo : CupMainVo {
  // A value of MatchStatus. With a lower value, the player can choose a country, play and buy matches.
  static constexpr int kQualifyingOver = 2;

  FIELD(int, Fall)  // number of the current season
  FIELD(int, MaxFall)
  FIELD(int, CountryId)  // below 1: no country is chosen
  Dictionary<NationFallVo> fallDic;
  Dictionary<Dictionary<NationGroupVo>> groupDic;  // by type, 1 to 5, then by index in the whole list
};

// A group of a tier.
struct NationTypeGroupVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, MatchGroup)
};

// One group, and a list of all groups.
struct NationXiaoZuVo : BaseObject {
  FIELD(int, MatchType)                                    // number of the current round
  FIELD(int, MatchGroup)                                   // number of the group in its tier
  FIELD(int, Type)                                         // number of the tier, from 1
  Dictionary<NationMatchGroupVo> groupDic;                 // by rank
  Dictionary<Dictionary<NationMatchVo>> matchDic;          // by round, then by number
  Dictionary<Dictionary<NationTypeGroupVo>> typeGroupDic;  // by tier, then by index in the whole list
};
