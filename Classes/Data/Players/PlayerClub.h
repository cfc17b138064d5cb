#pragma once
#include "Data/Table.h"

struct ClubInfoVo : BaseObject {
  FIELD(int, ClubId)
  FIELD(std::string, ClubName)
};

class PlayerClub : public Reader<PlayerClub> {
 public:
  void getPlayerClubById(int playerId, ClubInfoVo& club);  // the club of a player
};
