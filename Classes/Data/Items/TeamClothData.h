#pragma once
#include "Data/Table.h"

// A kit. Kits are owned and worn by their item; several clubs' own kits can share one.
struct TeamClothVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // 1: a club's own
  FIELD(int, Club)
  FIELD(std::string, Icon)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, AddType)
  FIELD(int, AddGrow)  // tenths of a percent for each level
  FIELD(int, MaxLevel)
  FIELD(int, DebrisId)  // its item
  FIELD(std::string, DebrisIcon)
  FIELD(std::string, DebrisName)
  FIELD(std::string, Road)
  FIELD(int, TotalDiamond)
  FIELD(int, Status)
};

class TeamClothData : public Reader<TeamClothData> {
 public:
  void getTeamClothInfo(int itemId, int clubId, TeamClothVo& kit);
  int getClothNeedCount(int level);  // copies of the item; 0: there is no such level
  int getClubClothId(int clubId);
  int getClubClothIcon(int clubId);
};
