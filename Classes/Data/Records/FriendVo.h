#pragma once
#include "Data/Records/TeamRecords.h"

// Another club, as a row shows it.
struct FriendVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Icon)
  FIELD(int, Vip)
  FIELD(int, Level)
  FIELD(int, Privilege)
  FIELD(int, Status)  // 1: a friend has got his stamina today; a club that was found cannot be asked
  FIELD(int, LeagueRank)
  FIELD(int, GuildStatus)
  Dictionary<HonourInfoVo> honorDic;  // by id; a copy shares the records
};

// A row's own copy.
struct ConfigFriendData : BaseObject {
  explicit ConfigFriendData(const FriendVo& club) : friendVo(club) {}
  FriendVo friendVo;
};
