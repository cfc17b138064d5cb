#pragma once
#include "Data/Table.h"

// The team levels.
class UserLevel : public Reader<UserLevel> {
 public:
  long long getLevelMinExp(int level);
  long long getLevelMaxExp(int level);  // where the next level begins; 0 at the highest
  int getMaxUserLevel();
  int getTongyuByLevel(int level);  // leadership
};
