#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Countries/Shared/CupRecords.h"
#include "Model/Leagues/Ladder/LadderRecords.h"

// A country that can be chosen, with the players whom it lends.
struct BWCCountryVo : BaseObject {
  FIELD(int, CountryId)
  FIELD(int, CountryIcon)
  FIELD(std::string, CountryName)
  Dictionary<PlayerInstanceVo> countryPlayerDic;  // by the key that the server expects back
};

// A match of the knock-out. Its number is its place in the bracket.
struct BWCMatchVo : CupMatchVo {
  FIELD(int, MatchStatus)  // 0: not played
  FIELD(int, MatchLevel)   // the area
  FIELD(int, HomeCountryId)
  FIELD(int, VisitingCountryId)

  bool isPlayed() const { return getMatchStatus() != 0; }
  int watchedId() const { return isPlayed() ? getMatchId() : getId(); }  // for its replay, or its preview
};

// How the club stands in the cup.
struct BWCMainInfoVo : BaseObject {
  enum Time { kRunning = 2, kEventOver = 6 };                           // below the first the event has not begun
  enum Phase { kChoice = 1, kGroups, kGroupsOver, kKnockOut, kFinal };  // as CompeteStatus

  FIELD(int, CountDown)  // seconds of this time
  FIELD(int, TimeStatus)
  FIELD(int, CompeteStatus)
  FIELD(int, BeforeId)   // the country of the season before
  FIELD(int, CountryId)  // 0: none chosen
  FIELD(int, BuyDiamond)
  FIELD(int, RemainNum)  // matches left
  FIELD(int, TotalNum)
  FIELD(int, WinNum)
  FIELD(int, LoseNum)
  FIELD(int, Score)
  FIELD(int, Rank)                                   // the tier
  FIELD(int, BuyStatus)                              // 1: no more matches can be bought
  FIELD(int, AwardStatus)                            // 1: an award can be claimed
  FIELD(int, ScoreStatus)                            // 1: another country would cost the score
  Dictionary<BWCCountryVo> countryDic;               // by country id
  Dictionary<LadderMatchListVo> primaryScoreLogDic;  // these four by place
  Dictionary<LadderMatchListVo> scoreLogDic;
  Dictionary<LadderRankListVo> rankListDic;
  Dictionary<LadderRankListVo> normalRankListDic;
  Dictionary<BWCMatchVo> matchLevel1Dic, matchLevel2Dic;  // the areas A and B, by number
};

struct BWCAwardVo : BaseObject {
  FIELD(int, AwardId)
  FIELD(std::string, Desc)
  FIELD(int, Demand)
  FIELD(int, Num)  // reached so far
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> propDic;
};
