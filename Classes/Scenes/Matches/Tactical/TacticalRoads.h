#pragma once
#include <map>
#include <set>
#include <vector>

#include "Data/Competitions/TactialAdvanceData.h"

// The blocks of the campaign's second map as a graph. A block's own list says where one gets from it; the other way
// need not be open. The hero walks on open road only, and stops before whatever else his target holds.
class TacticalRoads {
 public:
  using Blocks = Dictionary<TacticalMapBlockVo>;
  enum Event { kStart = 1, kRoad = 14 };  // both are walked on
  static bool isRoad(const TacticalMapBlockVo& block) {
    return block.getBlockType() == kStart || block.getBlockType() == kRoad;
  }
  static Vec placeOf(const TacticalMapBlockVo& block);  // of its middle on the map

  explicit TacticalRoads(const Blocks& blocks);
  std::vector<int> within(int id,
                          int steps) const;  // from there, each once; the block itself when a neighbour lists it
  bool isNear(int id, int hero) const { return leadsTo(id, hero); }
  std::set<int> seenFrom(std::string_view road) const;  // "id#id...": these, and all within two steps
  // The next step first; empty when there is none.
  std::vector<int> findWay(int from, int to) const;

 private:
  const std::vector<int>& next(int id) const;
  bool leadsTo(int from, int to) const;

  const Blocks& blocks_;
  std::map<int, std::vector<int>> next_;
};
