#pragma once
#include "Data/Table.h"

// The cost of one step of remoulding equipment.
struct EquipRemouldCostVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)     // 1 or 2
  FIELD(int, MinType)  // the step
  FIELD(int, Coin)
  FIELD(std::string, PropPedue)  // materials
};

class CommonEquipmentReformProp : public Reader<CommonEquipmentReformProp> {
 public:
  // The steps of type 1 and of type 2.
  void getEquipmentReformProp(Dictionary<EquipRemouldCostVo>& first, Dictionary<EquipRemouldCostVo>& second);
};
