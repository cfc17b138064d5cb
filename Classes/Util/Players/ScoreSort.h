#pragma once
#include <vector>

#include "Util/Helpers/Util.h"
#include "engine/base/object.h"

// Sorts display items by a score whose digits contain all criteria. Equal items keep their order.
struct ScoreSort {
  template <class T>
  static void sortByScoreDesc(const std::vector<Ref<T>>& items, std::vector<Ref<T>>& sorted) {
    for (const Ref<T>& item : items)
      Util::insertSorted(sorted, item, [](const Ref<T>& a, const Ref<T>& b) { return a->getScore() > b->getScore(); });
  }
  template <class T>
  static void sortByScoreAsc(const std::vector<Ref<T>>& items, std::vector<Ref<T>>& sorted) {
    for (const Ref<T>& item : items)
      Util::insertSorted(sorted, item, [](const Ref<T>& a, const Ref<T>& b) { return a->getScore() < b->getScore(); });
  }
};
