#pragma once
#include "Data/Table.h"

// The experience at which the levels of players start.
class PlayerLevel : public Reader<PlayerLevel> {
 public:
  int getLevelMinExp(int level);
  int getLevelMaxExp(int level);  // experience at which the next level starts; 0 at the highest level
  int getFullExp(int star);       // experience of the highest level for this number of stars
  int getLevelByExp(int exp);
};
