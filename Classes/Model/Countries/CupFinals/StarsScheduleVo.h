#pragma once
#include "Data/Record.h"

// The whole schedule of the stars league's finals: levels, their match days, and the matches of a day.
struct MatchListVo : BaseObject {
  FIELD(std::string, GroupName)
  FIELD(int, HomeIcon)
  FIELD(int, HomeMyStatus)  // 1: the player's own side; so is VisitingMyStatus
  FIELD(std::string, HomeName)
  FIELD(int, HomeScore)
  FIELD(int, MatchStatus)  // 0: to be played, 1: played
  FIELD(std::string, Time)
  FIELD(int, VisitingIcon)
  FIELD(int, VisitingMyStatus)
  FIELD(std::string, VisitingName)
  FIELD(int, VisitingScore)
};

struct GroupMatchVo : BaseObject {
  FIELD(std::string, MatchDate)
  Dictionary<MatchListVo> matchList;
};

struct MatchLevelListVo : BaseObject {
  FIELD(int, MatchLevel)
  Dictionary<GroupMatchVo> groupMatchList;
};

struct StarsScheduleVo : BaseObject {
  FIELD(int, MatchLevel)  // these two: how far the player's club has come
  FIELD(int, MatchStatus)
  Dictionary<MatchLevelListVo> matchLevelList;
};
