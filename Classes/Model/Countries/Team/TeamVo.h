#pragma once
#include "Data/Record.h"

// A team of several clubs, one of which leads it. Responses call it a "corps".

// A team that the club can join.
struct TeamVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, CorpsName)
  FIELD(int, Icon)
  FIELD(std::string, Uid)  // id of the leader's club; the fields below are also the leader's
  FIELD(int, Channel)
  FIELD(std::string, TeamName)  // with the server's name
  FIELD(int, JoinPropId)        // an item that new members must have; the next field is the number needed
  FIELD(int, JoinPropNum)
  FIELD(std::string, Notice)
  FIELD(int, Sid)
};

// A club in the player's team.
struct TeamMemberVo : BaseObject {
  enum Role { Leader = 1, Member = 2 };
  FIELD(std::string, Uid)
  FIELD(int, CorpsType)  // a value of Role
  FIELD(int, TeamIcon)
  FIELD(int, Level)
  FIELD(std::string, TeamName)  // with the server's name
  FIELD(int, FW)
  FIELD(int, MF)
  FIELD(int, DF)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// The player's team.
struct OwnTeamVo : BaseObject {
  enum Status { Without = 1, Within = 2 };
  static constexpr int kLeads = 2, kWantsAttention = 2;
  FIELD(int, CorpsStatus)
  FIELD(std::string, Name)
  FIELD(std::string, CorpsUid)   // id of the leader's club
  FIELD(std::string, CorpsName)  // name of the leader's club, with its server's name
  FIELD(int, CoprsChannel)
  FIELD(int, CorpsSid)
  FIELD(int, Count)  // number of clubs in the team
  FIELD(int, MaxCount)
  FIELD(int, CorpsIcon)
  FIELD(int, Fall)  // number of the team's tier; below 1: none yet
  // The stage that the team has reached: 1 to 6 rounds of the groups, 7 and 8 knock-out, 9 final.
  FIELD(int, MatchLevel)
  FIELD(int, MatchStatus)  // 1, 3 and 4 have texts of their own
  FIELD(std::string, Notice)
  FIELD(int, PropStatus)
  FIELD(int, ChangeDiamond)    // price of changing the icon
  FIELD(int, CorpsTeamStatus)  // 2: the player leads the team
  FIELD(int, CorpsMatchStatus)

  bool isLed() const { return getCorpsTeamStatus() == kLeads; }
};
