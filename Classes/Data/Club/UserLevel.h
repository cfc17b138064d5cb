#pragma once
#include "Data/Table.h"

// The team levels.
class UserLevel : public Reader<UserLevel> {
 public:
  long long getLevelMinExp(int level);
  long long getLevelMaxExp(int level);  // experience at which the next level begins; 0 at the highest level
  // The experience gained within a level, and the experience that the whole level needs. Both are 0 if the team's
  // experience is outside that level.
  struct Progress {
    long long gained = 0, needed = 0;
    float part() const { return needed > 0 ? static_cast<float>(gained) / static_cast<float>(needed) : 0; }
  };
  Progress getProgress(int level, long long experience);
  int getMaxUserLevel();
  int getTongyuByLevel(int level);  // leadership
};
