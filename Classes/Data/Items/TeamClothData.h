#pragma once
#include "Data/Table.h"

// A kit. Owned and worn kits are known by their item. Kits of several clubs can have the same item.
struct TeamClothVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // 1: belongs to one club
  FIELD(int, Club)
  FIELD(std::string, Icon)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, AddType)
  FIELD(int, AddGrow)  // tenths of a percent for each level
  FIELD(int, MaxLevel)
  FIELD(int, DebrisId)  // item id of the kit
  FIELD(std::string, DebrisIcon)
  FIELD(std::string, DebrisName)
  FIELD(std::string, Road)
  FIELD(int, TotalDiamond)
  FIELD(int, Status)
};

class TeamClothData : public Reader<TeamClothData> {
 public:
  void getTeamClothInfo(int itemId, int clubId, TeamClothVo& kit);
  int getClothNeedCount(int level);  // copies of the item needed for a level; 0: no such level
  int getClubClothId(int clubId);
  int getClubClothIcon(int clubId);
};
