#pragma once
#include <map>
#include <set>
#include <vector>

#include "Data/Competitions/TactialAdvanceData.h"

// The blocks of the campaign's second map as a graph. Each block lists the blocks to which it leads; the way back may
// be closed. The hero only walks on open road, and stops before a target that is something else.
class TacticalRoads {
 public:
  using Blocks = Dictionary<TacticalMapBlockVo>;
  enum Event { kStart = 1, kRoad = 14 };  // the hero can walk on both
  static bool isRoad(const TacticalMapBlockVo& block) {
    return block.getBlockType() == kStart || block.getBlockType() == kRoad;
  }
  static Vec placeOf(const TacticalMapBlockVo& block);  // the block's middle on the map

  explicit TacticalRoads(const Blocks& blocks);
  // Returns the blocks within this number of steps, each once; also "id" itself if a neighbour leads back to it.
  std::vector<int> within(int id, int steps) const;
  bool isNear(int id, int hero) const { return leadsTo(id, hero); }
  // "road": "id#id...". Returns these blocks and all within two steps of them.
  std::set<int> seenFrom(std::string_view road) const;
  // Returns the blocks on the way, the next one first, or nothing if there is no way.
  std::vector<int> findWay(int from, int to) const;

 private:
  const std::vector<int>& next(int id) const;
  bool leadsTo(int from, int to) const;

  const Blocks& blocks_;
  std::map<int, std::vector<int>> next_;
};
