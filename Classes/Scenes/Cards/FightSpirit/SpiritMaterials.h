#pragma once
#include "Data/Items/FightSpiritData.h"

// The items and spare spirits that can be fed to a fight spirit, and how many of them are chosen.
struct SpiritMaterials {
  static constexpr int kLowerItem = 782, kHigherItem = 783;

  struct Entry {
    int itemId = 0;  // 0: a spare spirit
    int held = 0, exp = 0, chosen = 0;
    Ref<FightSpiritVo> spirit{};
  };

  // Lists the two items, then the spirits that nobody wears, the lowest quality first.
  void gather(long long evolvedId, int lower, int higher);
  void clear();
  void oneKey(long long neededExp);

  long long exp() const;
  long long units() const;
  int chosenOf(int itemId) const;
  std::string spiritIds() const;  // joined by "-"

  std::vector<Entry> entries;
};
