#pragma once
#include "Data/Table.h"

// What levels and stars of equipment cost and bring.
class EquipmentLevel : public Reader<EquipmentLevel> {
 public:
  int getCoinByLevelAndStar(int level, int star);       // the star makes no difference
  int getTotalCoinByLevel(int from, int to, int star);  // for the levels above "from"; the star makes no difference
  int getMaxUpLevelByCostSatr(int coin, int from);      // the level that the money reaches; 0: not even the next one

  int getEvolveCoinBySatr(int star, int newStar);
  double getEvolveRateByStar(int star, int newStar);
  int getEvolvePropBySatr(int star, int newStar);  // evolve material, up to seven stars
  // All materials of a raise by item, its money as item 713.
  void getTupoPropsByStar(int star, int newStar, IntDictionary& items);
  int getTupoPropNum(int star, int newStar, int itemId);

  // An attribute at a level and star.
  double getAddValue(int initStar, int star, int base, int grow, int level);
};
