#pragma once
#include "Data/Record.h"

// The clan's matches, its season and the rankings.

// The clan's last match, its next one, or the championship.
struct ClanMatchInfoVo : BaseObject {
  enum Kind { kPlayed = 1, kComing = 2, kChampionship = 3 };
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, MatchDate)
  FIELD(int, MatchLevel)
  FIELD(int, MatchGroup)
  FIELD(int, HomeId)
  FIELD(int, HomeIcon)
  FIELD(int, HomeScore)
  FIELD(std::string, HomeName)
  FIELD(std::string, HomeWin)  // recent results, "1-3-2": 1 won, 2 drawn, 3 lost
  FIELD(int, VisitingId)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingScore)
  FIELD(std::string, VisitingName)
  FIELD(std::string, VisitingWin)
  FIELD(int, HomeFormation)
  FIELD(int, VisitingFormation)
  FIELD(std::string, SeasonWeek)
};

// A named band of the score.
struct ClanStageVo : BaseObject {
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(int, TopScore)
  FIELD(int, LastScore)
};

// A point of the season's chart.
struct ClanMatchLogVo : BaseObject {
  FIELD(int, Count)  // the match's number, from 1
  FIELD(int, Score)
  FIELD(int, WinStatus)   // 1 won, 2 lost
  FIELD(int, FallStatus)  // 1: the chart marks the match's number
};

// A member's club in one of the clan's formations.
struct ClanMatchOrderVo : BaseObject {
  FIELD(int, Type)  // place in the batting order; 0: none
  FIELD(int, TeamIcon)
  FIELD(int, Level, 1)
  FIELD(std::string, TeamUid)
  FIELD(std::string, TeamName)
  FIELD(int, TeamSid)
  FIELD(int, TeamChannel)
  FIELD(int, CorpsType)
  FIELD(int, Score)
  FIELD(int, Fw)
  FIELD(int, Mf)
  FIELD(int, Df)
  FIELD(int, MatchStatus)
  FIELD(int, JoinStatus)
  FIELD(int, FormationType)  // 1: an ordinary member gets a special rank picture
  FIELD(int, SelfScore)      // score of the season
};

struct ClanRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Id)
  FIELD(int, CorpsIcon)
  FIELD(std::string, CorpsName)
  // The next four fields are the club that is named beside the clan.
  FIELD(std::string, TeamUid)
  FIELD(std::string, TeamName)
  FIELD(int, TeamChannel)
  FIELD(int, TeamSid)
  FIELD(int, Score)
  FIELD(int, Formation)
};

// A clan in the honours of a season.
struct ClanHonourRankVo : BaseObject {
  FIELD(int, Season)
  FIELD(int, CorpsId)
  FIELD(int, Formation)
  FIELD(int, Icon)
  FIELD(int, Score)
  FIELD(int, Rank)
  FIELD(std::string, CorpsName)
  FIELD(std::string, TeamName)
  FIELD(std::string, TeamUid)
  FIELD(int, TeamChannel)
  FIELD(int, TeamSid)
  Dictionary<ClanMatchOrderVo> memberDic;
};
