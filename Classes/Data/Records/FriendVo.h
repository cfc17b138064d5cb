#pragma once
#include "Data/Records/TeamRecords.h"

// Another club, as shown in a list.
struct FriendVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Icon)
  FIELD(int, Vip)
  FIELD(int, Level)
  FIELD(int, Privilege)
  // In the list of friends, 1: the friend has already got stamina today. In a list of found clubs, 1: the club can't be
  // invited.
  FIELD(int, Status)
  FIELD(int, LeagueRank)
  FIELD(int, GuildStatus)
  Dictionary<HonourInfoVo> honorDic;  // the club's honour titles, by id; copies of a FriendVo share them
};

// A club's copy for one row of a list.
struct ConfigFriendData : BaseObject {
  explicit ConfigFriendData(const FriendVo& club) : friendVo(club) {}
  FriendVo friendVo;
};
