#pragma once
#include "Data/Table.h"

// The VIP levels.
class UserVip : public Reader<UserVip> {
 public:
  int getMinDiamondWithLevel(int level);
  int getMaxDiamondWithLevel(int level);  // where the next level begins; 0 at the highest
  int getMaxVip();
  int getDiamondWithResetCount(int count);  // the price of a campaign match's so manieth reset
};
