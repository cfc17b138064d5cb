#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Countries/Shared/CupRecords.h"
#include "Model/Leagues/Ladder/LadderRecords.h"

// A country that the player can choose, with the players whom it lends.
struct BWCCountryVo : BaseObject {
  FIELD(int, CountryId)
  FIELD(int, CountryIcon)
  FIELD(std::string, CountryName)
  Dictionary<PlayerInstanceVo> countryPlayerDic;  // the keys identify the players in selectCountry()
};

// A match of the knock-out. Its number is its position in the bracket.
struct BWCMatchVo : CupMatchVo {
  FIELD(int, MatchStatus)  // 0: not played
  FIELD(int, MatchLevel)   // number of the area
  FIELD(int, HomeCountryId)
  FIELD(int, VisitingCountryId)

  bool isPlayed() const { return getMatchStatus() != 0; }
  // Returns the id for the replay of a played match, or for the preview of any other match.
  int watchedId() const { return isPlayed() ? getMatchId() : getId(); }
};

// The state of the cup, and of the club in it.
struct BWCMainInfoVo : BaseObject {
  enum Time { kRunning = 2, kEventOver = 6 };  // values of TimeStatus; below kRunning the event has not begun
  enum Phase { kChoice = 1, kGroups, kGroupsOver, kKnockOut, kFinal };  // values of CompeteStatus

  FIELD(int, CountDown)  // seconds until TimeStatus changes
  FIELD(int, TimeStatus)
  FIELD(int, CompeteStatus)
  FIELD(int, BeforeId)   // the club's country in the season before
  FIELD(int, CountryId)  // 0: no country is chosen
  FIELD(int, BuyDiamond)
  FIELD(int, RemainNum)  // number of matches left
  FIELD(int, TotalNum)
  FIELD(int, WinNum)
  FIELD(int, LoseNum)
  FIELD(int, Score)
  FIELD(int, Rank)                      // number of the club's tier
  FIELD(int, BuyStatus)                 // 1: no more matches can be bought
  FIELD(int, AwardStatus)               // 1: an award can be claimed
  FIELD(int, ScoreStatus)               // 1: a change of country costs the club its score
  Dictionary<BWCCountryVo> countryDic;  // by country id
  // The next four dictionaries have the indexes of the response as keys.
  Dictionary<LadderMatchListVo> primaryScoreLogDic;
  Dictionary<LadderMatchListVo> scoreLogDic;
  Dictionary<LadderRankListVo> rankListDic;
  Dictionary<LadderRankListVo> normalRankListDic;
  Dictionary<BWCMatchVo> matchLevel1Dic, matchLevel2Dic;  // the matches of areas A and B, by number
};

struct BWCAwardVo : BaseObject {
  FIELD(int, AwardId)
  FIELD(std::string, Desc)
  FIELD(int, Demand)
  FIELD(int, Num)  // progress towards Demand
  FIELD(int, AwardStatus)
  Dictionary<GoodsExVo> propDic;
};
