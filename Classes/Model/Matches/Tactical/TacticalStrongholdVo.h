#pragma once
#include "Data/Record.h"

// A block of the tactical campaign's map, and the club that holds it.
struct TacticalStrongholdVo : BaseObject {
  FIELD(int, PointId)  // 0: the answer has told of none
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
