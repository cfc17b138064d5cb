#pragma once
#include "Data/Record.h"

// A stronghold on the map of the tactical campaign, with the club that holds it.
struct TacticalStrongholdVo : BaseObject {
  FIELD(int, PointId)  // id of the block; 0: the response had no stronghold
  FIELD(int, RobotStatus)
  FIELD(std::string, Uid)
  FIELD(int, UidChannel)
  FIELD(int, UidSid)
  FIELD(std::string, TeamName)
  FIELD(std::string, NickName)
  FIELD(int, TeamIcon)
  FIELD(int, Club)
  FIELD(int, FormatId)
  FIELD(std::string, BuffStr)
  FIELD(int, Morale)
  FIELD(int, KillNum)
  FIELD(int, Worth)
  FIELD(int, ChallengeStatus)
};
