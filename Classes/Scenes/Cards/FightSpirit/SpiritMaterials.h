#pragma once
#include "Data/Items/FightSpiritData.h"

// What can be fed to a fight spirit, and what of it is chosen.
struct SpiritMaterials {
  static constexpr int kLowerItem = 782, kHigherItem = 783;

  struct Entry {
    int itemId = 0;  // 0: a spare spirit
    int held = 0, exp = 0, chosen = 0;
    Ref<FightSpiritVo> spirit{};
  };

  // The two items, then the spirits that nobody wears, the poorest first.
  void gather(long long evolvedId, int lower, int higher);
  void clear();
  void oneKey(long long neededExp);

  long long exp() const;
  long long units() const;
  int chosenOf(int itemId) const;
  std::string spiritIds() const;  // joined by "-"

  std::vector<Entry> entries;
};
