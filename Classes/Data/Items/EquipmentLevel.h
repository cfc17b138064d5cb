#pragma once
#include "Data/Table.h"

// The costs and the bonuses of equipment's levels and stars.
class EquipmentLevel : public Reader<EquipmentLevel> {
 public:
  int getCoinByLevelAndStar(int level, int star);       // "star" makes no difference
  int getTotalCoinByLevel(int from, int to, int star);  // for the levels above "from"; "star" makes no difference
  int getMaxUpLevelByCostSatr(int coin, int from);  // highest level that the coins pay for; 0: not even the next one

  int getEvolveCoinBySatr(int star, int newStar);
  double getEvolveRateByStar(int star, int newStar);
  int getEvolvePropBySatr(int star, int newStar);  // number of evolve stones; 0 above seven stars
  // Replaces the dictionary's content by what raising the stars needs, by item id. Item 713 is the price in coins.
  void getTupoPropsByStar(int star, int newStar, IntDictionary& items);
  int getTupoPropNum(int star, int newStar, int itemId);

  // Returns the value of an attribute at a level and star.
  double getAddValue(int initStar, int star, int base, int grow, int level);
};
