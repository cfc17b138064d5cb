#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"

// The summit is a league between the clubs of several servers, in three levels of groups.

struct SummitMainVo : BaseObject {
  FIELD(int, CurLevel)  // 0: the club takes no part
  FIELD(int, CurGroup)
  FIELD(int, CurSeason)
  FIELD(std::string, Performance)
  FIELD(std::string, NextPerformance)
};

// One fixture.
struct SummitSaiChenVo : BaseObject {
  static constexpr int kNoMatch = 2;

  FIELD(std::string, HomeTeamUid)
  FIELD(std::string, HomeTeamName)
  FIELD(int, HomeTeamClub)
  FIELD(int, HomeTeamScore)
  FIELD(int, HomeTeamChannel)
  FIELD(int, HomeTeamSid)
  FIELD(std::string, VisitingTeamUid)
  FIELD(std::string, VisitingTeamName)
  FIELD(int, VisitingTeamClub)
  FIELD(int, VisitingTeamScore)
  FIELD(int, VisitingTeamChannel)
  FIELD(int, VisitingTeamSid)
  FIELD(int, MatchLog)     // for the match's preview
  FIELD(int, MatchStatus)  // only kNoMatch is used: whether the match was played follows from its time
  FIELD(int, MatchLevel)
  FIELD(int, MatchGroup)
  FIELD(int, MatchRound)
  FIELD(std::string, MatchTime)     // text to show
  FIELD(int, MatchId)               // for the match's replay
  FIELD(std::string, MatchTimeStr)  // "2024-3-5 20:00:00"
};

struct SummitAdjustVo : BaseObject {
  FIELD(int, AdjustNum)  // adjustments left
  FIELD(std::string, CurPerform)
  FIELD(std::string, NextPerform)
  FIELD(int, AdjustStatus)  // 0: adjustments are closed
};

// The club's buff of one type.
struct SummitHeldBuffVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, BuffId)
};

struct SummitCheerVo : BaseObject {
  enum Choice { kNone, kHome, kVisitors, kDraw };

  FIELD(int, PropId)
  FIELD(int, PropNum)  // price of a cheer
  FIELD(int, PropRemainNum)
  FIELD(int, CheerType)  // a value of Choice
  FIELD(int, HomeSupport)
  FIELD(int, VisitSupport)
  FIELD(int, OtherSupport)
};

struct SummitPrizeVo : BaseObject {
  FIELD(int, Level)
  FIELD(int, Rank)
  Dictionary<GoodsExVo> awardDic;  // in the server's order
};

struct SummitRankVo : LeagueRankVo {
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// The winner of a past season.
struct SummitHonorVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, SeaSon)
  FIELD(std::string, TeamName)
  FIELD(std::string, TeamUid)
  FIELD(int, Score)
  FIELD(int, TeamIcon)
  FIELD(int, Channel)
  FIELD(int, Sid)
};
