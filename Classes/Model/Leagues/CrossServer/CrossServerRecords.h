#pragma once
#include "Model/Leagues/Competition/CompetitionRecords.h"

// A "sid" is the number of a club's server.

// A qualifying match of the user's club.
struct CrossServerRuweiVo : BaseObject {
  FIELD(int, Lun)  // week
  FIELD(std::string, HomeName)
  FIELD(std::string, AwayName)
  FIELD(std::string, HomeUid)
  FIELD(std::string, AwayUid)
  FIELD(int, HomeSid)
  FIELD(int, AwaySid)
  FIELD(int, HomeScore)
  FIELD(int, AwayScore)
};

// A club in the ranking of a past season.
struct CrossServerRankVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, ServerId)
  FIELD(std::string, ServerName)
  FIELD(std::string, TeamName)
};

// A match of the groups, the knock-out or the final stage.
struct MatchKuafuVo : BaseObject {
  FIELD(std::string, MatchName)
  FIELD(std::string, MatchTime)
  FIELD(std::string, MatchDate)
  FIELD(std::string, HomeUid)
  FIELD(std::string, HomeName)
  FIELD(int, HomeIcon)
  FIELD(int, HomeScore)
  FIELD(int, HomeSid)
  FIELD(std::string, AwayUid)
  FIELD(std::string, AwayName)
  FIELD(int, AwayIcon)
  FIELD(int, AwayScore)
  FIELD(int, AwaySid)
  FIELD(int, MatchId)
  FIELD(int, MyMatch)  // 1: the club plays in it; only in the groups
};

// A row of a group's table.
struct MatchKuafuRankVo : LeagueRankVo {
  FIELD(int, TeamSid)
};

// The present state of the season.
struct CrossServerSeason : BaseObject {
  enum Stage { kQualifying = 1, kGroups, kKnockOut, kFinal, kSettling };

  FIELD(int, Fall)
  FIELD(int, MatchStatus)      // a value of Stage; below 1: no stage is under way
  FIELD(int, KuafuStatus, -1)  // the stage that the club has reached; below 0: it takes no part
  FIELD(int, XiaozuGroup)
  FIELD(int, TaotaiGroup)
};
