#pragma once
#include "Data/Table.h"

// The experience at which the levels of players start.
class PlayerLevel : public Reader<PlayerLevel> {
 public:
  int getLevelMinExp(int level);
  int getLevelMaxExp(int level);  // where the next level starts; 0 at the top
  int getFullExp(int star);       // of the highest level with so many stars
  int getLevelByExp(int exp);
};
