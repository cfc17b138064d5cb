#pragma once
#include "Data/Record.h"

// A match of the team league, or one of the single matches that decide a match there and in the stars league.
struct TeamMatchVo : BaseObject {
  FIELD(std::string, Time)
  FIELD(int, TimeWeek)
  FIELD(int, MatchId)  // below 1: there is nothing to watch yet
  FIELD(std::string, MatchDate)
  FIELD(int, MyHomeSatus)  // 2: the player's team plays at home
  FIELD(int, MyVisitingStatus)
  FIELD(int, MatchEndStatus)  // 2: the match is over
  FIELD(int, HomeId)
  FIELD(std::string, HomeName)
  FIELD(int, HomeScore)
  FIELD(std::string, HomeUid)
  FIELD(int, HomeSid)
  FIELD(int, HomeChannel)
  FIELD(int, HomeIcon)
  FIELD(int, HomeInspire)  // bonus in percent
  FIELD(int, VisitingId)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingScore)
  FIELD(std::string, VisitingUid)
  FIELD(int, VisitingSid)
  FIELD(int, VisitingChannel)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingInspire)
  FIELD(int, MyInspire)         // 1: the player can inspire his own side
  FIELD(int, MyInspireAdd)      // bonus of one more inspiration
  FIELD(int, Type)              // number of the single match, from 1
  FIELD(int, RemaingTime)       // seconds until the match begins
  FIELD(int, PeraltyScore, -1)  // the equal score before a penalty shoot-out; below 0: there was none
};

Ref<TeamMatchVo> readTeamMatch(const Json::Value& entry);  // the names of both sides get their server's name

// A match between two teams, with the single matches that decide it.
struct TeamsMatchVo : BaseObject {
  FIELD(int, OwnId)  // the player's team, even if it does not play in this match
  FIELD(int, HomeId)
  FIELD(int, HomeScore)
  FIELD(int, HomeIcon)
  FIELD(std::string, HomeName)
  FIELD(int, VisitingId)
  FIELD(int, VisitingScore)
  FIELD(int, VisitingIcon)
  FIELD(std::string, VisitingName)
  Dictionary<TeamMatchVo> singles;  // the single matches, by type
};

// "ownId" is the name of the member with the player's team
void readTeamsMatch(TeamsMatchVo& match, const Json::Value& data, const char* ownId);
