#pragma once
#include "Model/Countries/CupFinals/CseuMatchVo.h"

// The season of the team league: registration, four groups of four teams, two halves of a knock-out, the final.
struct TeamSeasonVo : BaseObject {
  enum Phase { Registration = 1 };  // above it matches are played
  FIELD(int, MatchStatus)           // the phase
  FIELD(int, RemainTime)            // seconds of the registration
  FIELD(int, CorpsStatus)           // 1: the team may register
  FIELD(int, JoinStatus)            // 1: registration is possible, 2: the team has done it
  FIELD(int, TopStatus)             // 2: there is an earlier match day
  FIELD(int, LastStatus)            // 2: there is a later one
  FIELD(std::string, MatchDate)
  FIELD(int, MatchDay)    // the one that is shown
  FIELD(int, MatchGroup)  // these two: the team's own groups
  FIELD(int, ElGroup)
  FIELD(int, GroupStatus)  // these two: 3 and 4 have pictures of their own
  FIELD(int, ElStatus)
  FIELD(int, MatchLevel)   // 1 to 6 the rounds of the groups, 7 and 8 knock-out, from 9 on the final
  FIELD(int, AwardStatus)  // 2: awards wait
};

// A place in a group, while teams register.
struct TeamGroupVo : BaseObject {
  FIELD(int, Group)
  FIELD(int, CorpsId)  // below 1: the place is free
  FIELD(std::string, CorpsName)
  FIELD(int, CorpsStatus)  // 2: the name is shown
  FIELD(int, Rank)         // the place, 1 to 4
};

using TeamMatchRankVo = CseuMatchRankVo;

// A club of the user's team, and its place in the team's matches.
struct TeamSortVo : BaseObject {
  static constexpr int kPlayed = 3;
  FIELD(std::string, Uid)
  FIELD(int, Type)  // the place, 1 to 5; others have none
  FIELD(int, TeamIcon)
  FIELD(int, Level)
  FIELD(std::string, TeamName)  // with its server
  FIELD(int, FW)
  FIELD(int, MF)
  FIELD(int, DF)
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(int, MatchStatus)  // 3: its match is over
  FIELD(int, RemaingTime)
};
