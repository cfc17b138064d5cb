#pragma once
#include "Data/Table.h"

class BindHonorPlayerCost : public Reader<BindHonorPlayerCost> {
 public:
  // What binding an honour player to a card costs, item-count#...: the first time (0), and later.
  std::string getCostDicByGrowType(int growType, int bindCount);
};
