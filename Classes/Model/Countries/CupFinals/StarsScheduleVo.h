#pragma once
#include "Data/Record.h"

// The schedule of the stars league's finals: levels, their match days, and the matches of each day.
struct MatchListVo : BaseObject {
  FIELD(std::string, GroupName)
  FIELD(int, HomeIcon)
  FIELD(int, HomeMyStatus)  // 1: this side is the player's club, as in VisitingMyStatus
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
  // The next two fields are the stage that the player's club has reached.
  FIELD(int, MatchLevel)
  FIELD(int, MatchStatus)
  Dictionary<MatchLevelListVo> matchLevelList;
};
