#pragma once
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Table.h"

// The definitions of all equipment.
class Equipment : public Reader<Equipment> {
 public:
  // These leave what belongs to an owned piece as it is.
  void getEquipInfoById(int id, EquipmentInstanceVo& equipment);
  void getEquioUpgradeInfoById(int id, EquipmentInstanceVo& equipment);  // id, name, number and attributes only
  void getEquipInfoByIcon(int icon, EquipmentInstanceVo& equipment);     // id, star, icon and name only

  void getAllEquipInfo(Dictionary<EquipmentInstanceVo>& all);  // what can be made, in the order of the atlas
  int getEquipInitStarById(int id);
};
