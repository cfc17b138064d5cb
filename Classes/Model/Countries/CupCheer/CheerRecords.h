#pragma once
#include "Data/Record.h"

// Two countries of a match day. The player can cheer for one of them.
struct CsCheerPreMatchVo : BaseObject {
  FIELD(int, CountryId1)  // below 1: not known yet
  FIELD(int, CountryId2)
  FIELD(std::string, CountryName1)
  FIELD(std::string, CountryName2)
  FIELD(int, Icon1)
  FIELD(int, Icon2)
  FIELD(std::string, MatchTime)
  FIELD(int, CheerLevel1)
  FIELD(int, CheerLevel2)
  FIELD(int, Type)  // number of the match in its day
  FIELD(int, Count1)
  FIELD(int, Count2)
};

// A match between two clubs that play for these countries.
struct CsCheerMatchVo : BaseObject {
  static constexpr int kNotRecorded = -1;  // a value of MatchId: the match has a result, but no replay

  FIELD(std::string, MatchName)
  FIELD(std::string, MatchDate)
  FIELD(std::string, MatchTime)
  FIELD(int, MatchTimeWeek)
  FIELD(std::string, HomeUid)  // "-1": no club, so the other side advances
  FIELD(std::string, HomeName)
  FIELD(int, HomeIcon)
  FIELD(int, HomeScore)
  FIELD(int, HomeSid)
  FIELD(int, HomeChannelId)
  FIELD(std::string, VisitingUid)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingScore)
  FIELD(int, VisitingSid)
  FIELD(int, VisitingChannelId)
  FIELD(int, MatchId)
  FIELD(int, Matches)  // position in the bracket
};

struct CsCheerLevelAwardVo : BaseObject {
  enum State { kLocked = 0, kCurrent = 1, kNext = 2, kLater = 3 };

  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Param1)
  FIELD(int, Param2)
  FIELD(int, NeedDiamond)
  FIELD(int, Status)  // a value of State
};

// The levels of cheering for one country.
struct CsCheerLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, CountryId)
  FIELD(int, CurLevel)
  FIELD(std::string, CountryName)
  Dictionary<CsCheerLevelAwardVo> levelAwardDic;  // by index
};
