#pragma once
#include "Data/Record.h"

// A match of the team league, or one of the single matches that decide one there and in the stars league.
struct TeamMatchVo : BaseObject {
  FIELD(std::string, Time)
  FIELD(int, TimeWeek)
  FIELD(int, MatchId)  // below 1: there is nothing to see yet
  FIELD(std::string, MatchDate)
  FIELD(int, MyHomeSatus)  // 2: the own team plays at home
  FIELD(int, MyVisitingStatus)
  FIELD(int, MatchEndStatus)  // 2: it is over
  FIELD(int, HomeId)
  FIELD(std::string, HomeName)
  FIELD(int, HomeScore)
  FIELD(std::string, HomeUid)
  FIELD(int, HomeSid)
  FIELD(int, HomeChannel)
  FIELD(int, HomeIcon)
  FIELD(int, HomeInspire)  // percent
  FIELD(int, VisitingId)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingScore)
  FIELD(std::string, VisitingUid)
  FIELD(int, VisitingSid)
  FIELD(int, VisitingChannel)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingInspire)
  FIELD(int, MyInspire)         // 1: the player may inspire
  FIELD(int, MyInspireAdd)      // what that adds
  FIELD(int, Type)              // which of the single matches
  FIELD(int, RemaingTime)       // seconds
  FIELD(int, PeraltyScore, -1)  // the level score before a shoot-out; below 0: there was none
};

Ref<TeamMatchVo> readTeamMatch(const Json::Value& entry);  // sides with their servers

// A match of two teams, with the single ones that decide it.
struct TeamsMatchVo : BaseObject {
  FIELD(int, OwnId)  // the user's team, whether it plays or not
  FIELD(int, HomeId)
  FIELD(int, HomeScore)
  FIELD(int, HomeIcon)
  FIELD(std::string, HomeName)
  FIELD(int, VisitingId)
  FIELD(int, VisitingScore)
  FIELD(int, VisitingIcon)
  FIELD(std::string, VisitingName)
  Dictionary<TeamMatchVo> singles;  // by type
};

void readTeamsMatch(TeamsMatchVo& match, const Json::Value& data, const char* ownId);  // the member with the own id
