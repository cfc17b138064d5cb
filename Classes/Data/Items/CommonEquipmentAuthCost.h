#pragma once
#include "Data/Table.h"

// What one type of identification of equipment costs.
struct EquipAuthCostVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Coin)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, MyPropNum)  // held
};

class CommonEquipmentAuthCost : public Reader<CommonEquipmentAuthCost> {
 public:
  void getAllEquipAuthCost(Dictionary<EquipAuthCostVo>& costs);  // by type
};
