#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/TeamRecords.h"

// Records that leagues and cups share. Dates and times are texts of the server. Matches with an id of at least 1 can be
// replayed.

// A fixture of a league or of a group.
struct LeagueResultVo : BaseObject {
  FIELD(int, Id)  // for the match's preview
  FIELD(int, MatchId)
  FIELD(int, MyMatch)  // 1: the club plays in it
  FIELD(std::string, MatchTime)
  FIELD(std::string, HomeName)
  FIELD(std::string, HomeUid)
  FIELD(int, HomeScore)
  FIELD(int, HomeIcon)
  FIELD(std::string, AwayName)
  FIELD(std::string, AwayUid)
  FIELD(int, AwayScore)
  FIELD(int, AwayIcon)
  FIELD(std::string, MatchDate)
};

struct LeagueSchedulerVo : BaseObject {
  FIELD(int, Week)
  Dictionary<LeagueResultVo> matchDic;  // in the server's order, from 0
};

// A row of a table.
struct LeagueRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(std::string, TeamUid)
  FIELD(int, TotalWin)
  FIELD(int, TotalDraw)
  FIELD(int, TotalLose)
  FIELD(int, TotalGoal)
  FIELD(int, TotalShiQiu)  // goals conceded
  FIELD(int, NetGoal)
  FIELD(int, Score)
  FIELD(int, Privilege)
  FIELD(int, TeamIcon)
  FIELD(int, LeagueRank)
  Dictionary<HonourInfoVo> honorDic;  // by id
};

// One match of a cup. The uid "0" is a club that is not known yet, "-1" a bye.
struct MatchCupZuxieVo : BaseObject {
  FIELD(std::string, MatchName)
  FIELD(std::string, MatchDate)
  FIELD(std::string, MatchTime)
  FIELD(std::string, HomeUid)
  FIELD(std::string, HomeName)
  FIELD(int, HomeIcon)
  FIELD(int, HomeScore)
  FIELD(std::string, VisitingUid)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingScore)
  FIELD(int, Id)  // for the match's preview
  FIELD(int, MatchId)
  FIELD(int, Matches)  // slot within a stage; in the cup hub, the type of the league's fixture
  FIELD(int, MatchLevel)
  FIELD(int, HomeStatus)  // above 0: the match is played at the home of one side
};

// A tie of two legs and a decider. In the second leg, "home" in the scores is that leg's own home side, the tie's
// visitors.
struct MatchCupGuanjunVo : BaseObject {
  FIELD(std::string, HomeUid)
  FIELD(std::string, HomeName)
  FIELD(int, HomeIcon)
  FIELD(std::string, VisitingUid)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingIcon)
  FIELD(std::string, MatchDate1)
  FIELD(std::string, MatchTime1)
  FIELD(int, HomeScore1)
  FIELD(int, VisitingScore1)
  FIELD(int, MatchId1)
  FIELD(std::string, MatchDate2)
  FIELD(std::string, MatchTime2)
  FIELD(int, HomeScore2)
  FIELD(int, VisitingScore2)
  FIELD(int, MatchId2)
  FIELD(std::string, MatchDate3)
  FIELD(std::string, MatchTime3)
  FIELD(int, HomeScore3)
  FIELD(int, VisitingScore3)
  FIELD(int, MatchId3)
};

// The award for one band of places, or for one stage.
struct MatchCupZuxieAwardVo : BaseObject {
  FIELD(int, Level)
  Dictionary<GoodsExVo> awardArray;  // in the server's order
};

// The winner of a past season.
struct HistoryRankVo : BaseObject {
  FIELD(int, Fall)
  FIELD(std::string, TeamName)
  FIELD(std::string, ClubName)
  FIELD(int, Score)
  FIELD(int, ClubIcon)
  FIELD(int, ServerId)
};
inline constexpr FieldOf<HistoryRankVo> kHistoryRank[] = {
    FIELDS(HistoryRankVo, Fall, TeamName, ClubName, Score, ClubIcon, ServerId)};
