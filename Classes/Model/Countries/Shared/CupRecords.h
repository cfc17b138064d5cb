#pragma once
#include "Data/Record.h"

// Records that the nation cup and the top match share. Their responses have the same names for the members.

// The result of a day of the qualifying.
struct CupDayScoreVo : BaseObject {
  FIELD(int, Count)      // number of the day, from 1
  FIELD(int, Score)      // score at the end of the day
  FIELD(int, WinStatus)  // 0 neither won nor lost, 1 won, other values lost
};
using NationDayScoreVo = CupDayScoreVo;
using TopMatchDayScoreVo = CupDayScoreVo;
inline constexpr FieldOf<CupDayScoreVo> kCupDayScore[] = {FIELDS(CupDayScoreVo, Count, Score, WinStatus)};

// The state of the club in the qualifying.
struct CupMainVo : BaseObject {
  FIELD(std::string, ActivityTime)
  FIELD(int, MatchStatus)
  FIELD(int, MatchCount)  // number of matches left
  FIELD(int, BuyCount)    // number of matches bought so far
  FIELD(int, MaxBuyCount)
  FIELD(int, BuyDiamond)  // price of the next match
  FIELD(int, MaxScore)    // highest score of all days; the next field is the lowest
  FIELD(int, MinScore)
  FIELD(int, MyScore)
  FIELD(int, MyRank)
  Dictionary<CupDayScoreVo> dayScoreDic;  // by index
};
inline constexpr FieldOf<CupMainVo> kCupMain[] = {FIELDS(CupMainVo, ActivityTime, MatchStatus, MatchCount, BuyCount,
                                                         MaxBuyCount, BuyDiamond, MaxScore, MinScore, MyScore, MyRank)};

struct CupMatchVo : BaseObject {
  FIELD(int, Id)  // id for the preview and for cheers
  FIELD(std::string, MatchDate)
  FIELD(int, MatchType)    // number of the round
  FIELD(int, MatchNumber)  // number in the round, from 1
  FIELD(int, MatchId)      // id for the replay; 0: not played; -1: played, but there is no replay
  FIELD(std::string, HomeUid)
  FIELD(std::string, HomeName)
  FIELD(int, HomeScore)
  FIELD(int, HomeIcon)
  FIELD(int, HomeSid)  // below 1: the side is not known yet, or there is none
  FIELD(int, HomeChannel)
  FIELD(int, HomeCount)  // number of cheers
  FIELD(std::string, VisitingUid)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingScore)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingSid)
  FIELD(int, VisitingChannel)
  FIELD(int, VisitingCount)
  FIELD(int, CheerStatus)  // 1: the player has cheered for a side
};
using NationMatchVo = CupMatchVo;
using TopMatchMatchVo = CupMatchVo;
inline constexpr FieldOf<CupMatchVo> kCupMatch[] = {
    FIELDS(CupMatchVo, Id, MatchDate, MatchType, MatchNumber, MatchId, HomeUid, HomeName, HomeScore, HomeIcon, HomeSid,
           HomeChannel, VisitingUid, VisitingName, VisitingScore, VisitingIcon, VisitingSid, VisitingChannel)};
inline constexpr FieldOf<CupMatchVo> kCupCheers[] = {
    FIELDS(CupMatchVo, HomeCount, VisitingCount, CheerStatus)};  // only in the top match

// A row in the table of a group.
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
  FIELD(int, Fumble)  // goals conceded
  FIELD(int, Clean)   // goal difference
};
using NationMatchGroupVo = CupGroupVo;
using TopMatchGroupVo = CupGroupVo;
inline constexpr FieldOf<CupGroupVo> kCupGroup[] = {
    FIELDS(CupGroupVo, Rank, Icon, Uid, TeamName, Channel, Sid, Score, Win, Draw, Fail, Goal, Fumble, Clean)};
