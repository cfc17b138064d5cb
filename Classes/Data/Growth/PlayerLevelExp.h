#pragma once
#include "Data/Table.h"

// What a card of one level and star gives when it is consumed or sold.
class PlayerLevelExp : public Reader<PlayerLevelExp> {
 public:
  int getExpByLevelAndStar(int level, int star);
  int getPriceByLevelAndStar(int level, int star);
};
