#pragma once
#include "Data/Table.h"

// The cost of one type of identification of equipment.
struct EquipAuthCostVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Coin)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, MyPropNum)  // number that the club has
};

class CommonEquipmentAuthCost : public Reader<CommonEquipmentAuthCost> {
 public:
  void getAllEquipAuthCost(Dictionary<EquipAuthCostVo>& costs);  // by type
};
