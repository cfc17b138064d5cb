#pragma once
#include "Data/Records/GoodsExVo.h"

// The phase of the points match.
struct IntegralReadyVo : BaseObject {
  static constexpr int kQualification = 1;  // the stages after it are played in a league

  FIELD(int, CurStage)
  FIELD(int, RemainingTime)  // seconds
  FIELD(int, MatchState, 3)  // below 1: the club may not take part; 1: it plays the league
  Dictionary<GoodsExVo> awardDic;
};

// What a band of ranks wins.
struct IntegralPrizeVo : BaseObject {
  FIELD(int, MinRank)  // the last one
  FIELD(int, MaxRank)
  Dictionary<GoodsExVo> awardDic;
};

struct IntegralSaiChenVo : BaseObject {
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
  FIELD(int, MatchLog)     // for its replay
  FIELD(int, MatchId)      // for its preview
  FIELD(int, MatchStatus)  // 1: it has been played
  FIELD(int, MatchRound)
  FIELD(std::string, MatchTime)     // as it is shown
  FIELD(std::string, MatchTimeStr)  // from when it can be watched
};

// A row of the table of results.
struct IntegralZhanjiVo : BaseObject {
  FIELD(int, Ranking)
  FIELD(int, LastRanking)
  FIELD(std::string, TeamUid)
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, TeamClub)
  FIELD(int, WinNum)
  FIELD(int, PingNum)
  FIELD(int, LoseNum)
  FIELD(int, GoalNum)
  FIELD(int, LoseBallNum)
  FIELD(int, ClearWinNum)
  FIELD(int, JifenNum)
  FIELD(int, ActStatus)  // bits of the tables whose news the player has seen: 1 this one, 2 the other
};

// A row of the youth table.
struct IntegralYouthVo : BaseObject {
  FIELD(int, Ranking)
  FIELD(int, LastRanking)
  FIELD(std::string, TeamUid)
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, TeamClub)
  FIELD(int, SingleRoundJifen)
  FIELD(int, WinNum)
  FIELD(int, JifenNum)
  FIELD(int, ActStatus)
};
