#pragma once
#include "Data/Record.h"

// A team of several clubs, in the answers a "corps". It is led by one of them.

// One that can be joined.
struct TeamVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, CorpsName)
  FIELD(int, Icon)
  FIELD(std::string, Uid)  // from here on the leader's club
  FIELD(int, Channel)
  FIELD(std::string, TeamName)  // with its server
  FIELD(int, JoinPropId)        // an item that members must have, and how many
  FIELD(int, JoinPropNum)
  FIELD(std::string, Notice)
  FIELD(int, Sid)
};

// A club of the user's team.
struct TeamMemberVo : BaseObject {
  enum Role { Leader = 1, Member = 2 };
  FIELD(std::string, Uid)
  FIELD(int, CorpsType)  // its role
  FIELD(int, TeamIcon)
  FIELD(int, Level)
  FIELD(std::string, TeamName)  // with its server
  FIELD(int, FW)
  FIELD(int, MF)
  FIELD(int, DF)
  FIELD(int, Channel)
  FIELD(int, Sid)
};

// The user's team.
struct OwnTeamVo : BaseObject {
  enum Status { Without = 1, Within = 2 };
  static constexpr int kLeads = 2, kWantsAttention = 2;
  FIELD(int, CorpsStatus)
  FIELD(std::string, Name)
  FIELD(std::string, CorpsUid)   // the leader's,
  FIELD(std::string, CorpsName)  // and his club with its server
  FIELD(int, CoprsChannel)
  FIELD(int, CorpsSid)
  FIELD(int, Count)  // of its clubs
  FIELD(int, MaxCount)
  FIELD(int, CorpsIcon)
  FIELD(int, Fall)         // its tier; below 1 it has none yet
  FIELD(int, MatchLevel)   // the stage that it has reached: 1 to 6 the rounds of its group, 7 and 8 knock-out, 9 final
  FIELD(int, MatchStatus)  // 1, 3 and 4 have texts of their own
  FIELD(std::string, Notice)
  FIELD(int, PropStatus)
  FIELD(int, ChangeDiamond)    // the price of another icon
  FIELD(int, CorpsTeamStatus)  // 2: the user leads it
  FIELD(int, CorpsMatchStatus)

  bool isLed() const { return getCorpsTeamStatus() == kLeads; }
};
