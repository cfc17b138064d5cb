#pragma once
#include "Data/Table.h"

// The team levels.
class UserLevel : public Reader<UserLevel> {
 public:
  long long getLevelMinExp(int level);
  long long getLevelMaxExp(int level);  // where the next level begins; 0 at the highest
  // What a team has gained within its level, and what the level takes; both 0 when the experience is not of that level.
  struct Progress {
    long long gained = 0, needed = 0;
    float part() const { return needed > 0 ? static_cast<float>(gained) / static_cast<float>(needed) : 0; }
  };
  Progress getProgress(int level, long long experience);
  int getMaxUserLevel();
  int getTongyuByLevel(int level);  // leadership
};
