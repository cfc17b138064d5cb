#pragma once
#include "Data/Records/GoodsExVo.h"

// The stage of the points match.
struct IntegralReadyVo : BaseObject {
  static constexpr int kQualification = 1;  // value of CurStage; all later stages belong to the league

  FIELD(int, CurStage)
  FIELD(int, RemainingTime)  // in seconds
  FIELD(int, MatchState, 3)  // below 1: the club can't take part; 1: the club plays in the league
  Dictionary<GoodsExVo> awardDic;
};

// The prize for a range of ranks.
struct IntegralPrizeVo : BaseObject {
  FIELD(int, MinRank)  // the last rank of the range, which is the larger number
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
  FIELD(int, MatchLog)     // id for watching the match again
  FIELD(int, MatchId)      // id for the match's preview
  FIELD(int, MatchStatus)  // 1: was played
  FIELD(int, MatchRound)
  FIELD(std::string, MatchTime)     // text that is shown as the match's time
  FIELD(std::string, MatchTimeStr)  // time from which the match can be watched
};

// A row in the table of results.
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
  FIELD(int, ActStatus)  // bits of the tables in which the user has seen the last change of ranks; 1: results, 2: youth
};

// A row in the youth table.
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
