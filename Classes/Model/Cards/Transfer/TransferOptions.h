#pragma once
#include <array>

#include "Data/Growth/CommonPlayerInheritConsume.h"

// The price of one or several options: two items, and coins.
struct TransferPrice {
  std::array<int, 2> items{}, needs{};
  long long coin = 0;

  void add(const PlayerInheritConsumeVo* row);  // adds the row's numbers, and takes its items; null adds nothing
};

// The parts of a player's or piece's training that can be transferred, in two groups. Each option is a bit, and a set
// of options is the sum of its bits.
struct TransferOptions {
  enum Group { kFirst, kSecond };
  std::array<Dictionary<TransferItemVo>, 2> groups;

  int selected(Group group) const;
  int selected() const { return selected(kFirst) | selected(kSecond); }
  void selectAll(Group group, bool select);
  void toggle(TransferItemVo& option) const;  // the last selected option can't be switched off

  // Returns the options of the set for which applies(option) is true.
  template <class F>
  static int filter(int set, F&& applies) {
    int kept = 0;
    for (int option = 1; option > 0 && option <= set; option <<= 1)
      if ((set & option) && applies(option)) kept |= option;
    return kept;
  }
};
