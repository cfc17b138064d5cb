#pragma once
#include "Data/Table.h"

class BindHonorPlayerCost : public Reader<BindHonorPlayerCost> {
 public:
  // Returns the cost of binding an honour player to a card, as "item-count#item-count". The first binding has bindCount
  // 0.
  std::string getCostDicByGrowType(int growType, int bindCount);
};
