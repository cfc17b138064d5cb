#pragma once
#include "Data/Record.h"

// What the nation cup and the top match have in common; their answers name it alike.

// A day of the qualifying.
struct CupDayScoreVo : BaseObject {
  FIELD(int, Count)      // the day, from 1
  FIELD(int, Score)      // at its end
  FIELD(int, WinStatus)  // 0 neither, 1 won, else lost
};
using NationDayScoreVo = CupDayScoreVo;
using TopMatchDayScoreVo = CupDayScoreVo;
inline constexpr FieldOf<CupDayScoreVo> kCupDayScore[] = {FIELDS(CupDayScoreVo, Count, Score, WinStatus)};

// How the club stands in the qualifying.
struct CupMainVo : BaseObject {
  FIELD(std::string, ActivityTime)
  FIELD(int, MatchStatus)
  FIELD(int, MatchCount)  // matches left
  FIELD(int, BuyCount)    // bought so far
  FIELD(int, MaxBuyCount)
  FIELD(int, BuyDiamond)  // for the next one
  FIELD(int, MaxScore)    // these two: of the days
  FIELD(int, MinScore)
  FIELD(int, MyScore)
  FIELD(int, MyRank)
  Dictionary<CupDayScoreVo> dayScoreDic;  // by place
};
inline constexpr FieldOf<CupMainVo> kCupMain[] = {FIELDS(CupMainVo, ActivityTime, MatchStatus, MatchCount, BuyCount,
                                                         MaxBuyCount, BuyDiamond, MaxScore, MinScore, MyScore, MyRank)};

struct CupMatchVo : BaseObject {
  FIELD(int, Id)  // for its preview and the cheers
  FIELD(std::string, MatchDate)
  FIELD(int, MatchType)    // the round
  FIELD(int, MatchNumber)  // in the round, from 1
  FIELD(int, MatchId)      // for its replay; 0: not played; -1: played, without a replay
  FIELD(std::string, HomeUid)
  FIELD(std::string, HomeName)
  FIELD(int, HomeScore)
  FIELD(int, HomeIcon)
  FIELD(int, HomeSid)  // below 1: not known yet, or a bye
  FIELD(int, HomeChannel)
  FIELD(int, HomeCount)  // cheers
  FIELD(std::string, VisitingUid)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingScore)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingSid)
  FIELD(int, VisitingChannel)
  FIELD(int, VisitingCount)
  FIELD(int, CheerStatus)  // 1: the player has cheered
};
using NationMatchVo = CupMatchVo;
using TopMatchMatchVo = CupMatchVo;
inline constexpr FieldOf<CupMatchVo> kCupMatch[] = {
    FIELDS(CupMatchVo, Id, MatchDate, MatchType, MatchNumber, MatchId, HomeUid, HomeName, HomeScore, HomeIcon, HomeSid,
           HomeChannel, VisitingUid, VisitingName, VisitingScore, VisitingIcon, VisitingSid, VisitingChannel)};
inline constexpr FieldOf<CupMatchVo> kCupCheers[] = {
    FIELDS(CupMatchVo, HomeCount, VisitingCount, CheerStatus)};  // top match only

// A row of a group's table.
struct CupGroupVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Icon)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(int, Score)
  FIELD(int, Win)
  FIELD(int, Draw)
  FIELD(int, Fail)
  FIELD(int, Goal)
  FIELD(int, Fumble)  // goals against
  FIELD(int, Clean)   // the difference
};
using NationMatchGroupVo = CupGroupVo;
using TopMatchGroupVo = CupGroupVo;
inline constexpr FieldOf<CupGroupVo> kCupGroup[] = {
    FIELDS(CupGroupVo, Rank, Icon, Uid, TeamName, Channel, Sid, Score, Win, Draw, Fail, Goal, Fumble, Clean)};
