#pragma once
#include "Data/Record.h"

// The user's club on one game server.
struct UserServerInfoVo : BaseObject {
  FIELD(int, Channel)
  FIELD(int, Level)
  FIELD(int, ServerNo)
  FIELD(std::string, TeamName)
  FIELD(int, Uid)
  FIELD(int, VipLevel)
};
