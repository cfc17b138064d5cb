#pragma once
#include "Data/Table.h"

// A club that a new team can take as its identity.
struct TeamClubVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(std::string, Desc)
  FIELD(int, AttType)
  FIELD(int, FormatId)
  FIELD(int, PlayerId)  // the club's star player
  FIELD(int, Position)
  FIELD(int, EquipmentId)
  int one = 0, two = 0, three = 0, four = 0, five = 0, six = 0;  // further players
};

struct PlayerClubVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, ClubName)
};

class TeamClub : public Reader<TeamClub> {
 public:
  void getTeamClubById(int id, TeamClubVo& club);
  void getAllPlayerClubName(std::string_view clubIds, Dictionary<PlayerClubVo>& clubs);
  void getAllTeamName(Dictionary<PlayerClubVo>& clubs);  // by icon, including the two clubs that no team can choose
};
