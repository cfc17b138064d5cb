#pragma once
#include <array>

#include "Data/Growth/CommonPlayerInheritConsume.h"

// What one or several options cost: two items, and coin.
struct TransferPrice {
  std::array<int, 2> items{}, needs{};
  long long coin = 0;

  void add(const PlayerInheritConsumeVo* row);  // none costs nothing; the row's items take the place of these
};

// The parts of a development that can be carried over, in two groups. Each option is a bit, and a set of them their
// sum.
struct TransferOptions {
  enum Group { kFirst, kSecond };
  std::array<Dictionary<TransferItemVo>, 2> groups;

  int selected(Group group) const;
  int selected() const { return selected(kFirst) | selected(kSecond); }
  void selectAll(Group group, bool select);
  void toggle(TransferItemVo& option) const;  // the last selected one stays

  // Those of the set for which applies(option) holds.
  template <class F>
  static int filter(int set, F&& applies) {
    int kept = 0;
    for (int option = 1; option > 0 && option <= set; option <<= 1)
      if ((set & option) && applies(option)) kept |= option;
    return kept;
  }
};
