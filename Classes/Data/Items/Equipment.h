#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Table.h"

// The definitions of all equipment.
class Equipment : public Reader<Equipment> {
 public:
  // These functions keep the fields that only owned pieces have.
  void getEquipInfoById(int id, EquipmentInstanceVo& equipment);
  void getEquioUpgradeInfoById(int id, EquipmentInstanceVo& equipment);  // id, name, number and attributes only
  void getEquipInfoByIcon(int icon, EquipmentInstanceVo& equipment);     // id, star, icon and name only

  void getAllEquipInfo(Dictionary<EquipmentInstanceVo>& all);  // all that can be made, in the order of the handbook
  int getEquipInitStarById(int id);
};
