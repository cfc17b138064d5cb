#pragma once
#include "Model/Countries/CupFinals/CseuMatchVo.h"

// A season of the team league: registration, four groups of four teams, two halves of a knock-out, and the final.
struct TeamSeasonVo : BaseObject {
  enum Phase { Registration = 1 };  // values above it: matches are played
  FIELD(int, MatchStatus)           // a value of Phase
  FIELD(int, RemainTime)            // seconds left of the registration
  FIELD(int, CorpsStatus)           // 1: the player's team may register
  FIELD(int, JoinStatus)            // 1: the team can register now, 2: it has registered
  FIELD(int, TopStatus)             // 2: there is an earlier match day
  FIELD(int, LastStatus)            // 2: there is a later one
  FIELD(std::string, MatchDate)
  FIELD(int, MatchDay)    // the match day that is shown
  FIELD(int, MatchGroup)  // number of the team's group; the next field is its half of the knock-out
  FIELD(int, ElGroup)
  FIELD(int, GroupStatus)  // state of the group stage; the next field is that of the knock-out
  FIELD(int, ElStatus)
  FIELD(int, MatchLevel)   // 1 to 6 rounds of the groups, 7 and 8 knock-out, from 9 on the final
  FIELD(int, AwardStatus)  // 2: awards can be claimed
};

// A slot of a group during the registration.
struct TeamGroupVo : BaseObject {
  FIELD(int, Group)
  FIELD(int, CorpsId)  // below 1: the slot is free
  FIELD(std::string, CorpsName)
  FIELD(int, CorpsStatus)  // 2: the team's name is shown
  FIELD(int, Rank)         // number of the slot in its group, 1 to 4
};

using TeamMatchRankVo = CseuMatchRankVo;

// A club of the player's team, with its position in the team's matches.
struct TeamSortVo : BaseObject {
  static constexpr int kPlayed = 3;
  FIELD(std::string, Uid)
  FIELD(int, Type)  // position in the order, 1 to 5; other values: the club does not play
  FIELD(int, TeamIcon)
  FIELD(int, Level)
  FIELD(std::string, TeamName)  // with the server's name
  FIELD(int, FW)
  FIELD(int, MF)
  FIELD(int, DF)
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(int, MatchStatus)  // 3: the club's match is over
  FIELD(int, RemaingTime)
};
