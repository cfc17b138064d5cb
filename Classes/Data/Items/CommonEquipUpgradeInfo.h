#pragma once
#include "Data/Table.h"

// A recipe that turns one piece of equipment into another.
struct EquipUpgradeVo : BaseObject {
  FIELD(long long, Id)  // always 0; the dictionary's key is the recipe's id
  FIELD(int, OutEquip)  // given up
  FIELD(int, OutStar)
  FIELD(int, InEquip)  // received
  FIELD(int, InStar)
  FIELD(std::string, PopStr)  // materials
};

class CommonEquipUpgradeInfo : public Reader<CommonEquipUpgradeInfo> {
 public:
  void getAllEquipUpgradeInfo(Dictionary<EquipUpgradeVo>& recipes);
  void getAllEquipBackDic(Dictionary<EquipUpgradeVo>& recipes);  // by InEquip, without the stars
};
