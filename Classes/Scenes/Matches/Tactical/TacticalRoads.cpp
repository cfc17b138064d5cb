/*
 * Answers which blocks lead to which, what lies within some steps, and how the hero gets from one
 * block to another. The constructor turns the adjacency text of the blocks into lists of ids, and
 * the queries follow these lists. findWay() also looks at the present type and walkability of the
 * blocks, so its answer changes as the map opens. The blocks are held by reference and have to
 * outlive this object.
 */
#include "Scenes/Matches/Tactical/TacticalRoads.h"

#include <algorithm>
#include <cmath>

#include "engine/base/text.h"

// Block numbers count from 1, 16 to a row, and every second row is shifted by half a block. Number
// 18 is place 17, so row 1 and column 1: x = 140 + 490 = 630, y = 120 + 300 = 420.
Vec TacticalRoads::placeOf(const TacticalMapBlockVo& block) {
  constexpr int kAcross = 16;
  const int place = block.getBlockNo() - 1, row = place / kAcross;
  return {static_cast<float>(place % kAcross * 140 + (row % 2 ? 490 : 420)), static_cast<float>(row * 120 + 300)};
}

TacticalRoads::TacticalRoads(const Blocks& blocks) : blocks_(blocks) {
  for (auto [id, block] : blocks)
    for (const std::string& other : splitText(block.getAdjacentPoint(), "#"))
      next_[static_cast<int>(id)].push_back(toInt(other));
}

const std::vector<int>& TacticalRoads::next(int id) const {
  static const std::vector<int> none;
  const auto found = next_.find(id);
  return found == next_.end() ? none : found->second;
}

bool TacticalRoads::leadsTo(int from, int to) const { return std::ranges::find(next(from), to) != next(from).end(); }

std::vector<int> TacticalRoads::within(int id, int steps) const {
  std::vector<int> found;
  if (steps <= 0) return found;
  const auto add = [&](int one) {
    if (std::ranges::find(found, one) == found.end()) found.push_back(one);
  };
  // A neighbour is followed by what lies behind it, so the result is not sorted by distance.
  for (const int near : next(id)) {
    add(near);
    for (const int far : within(near, steps - 1)) add(far);
  }
  return found;
}

std::set<int> TacticalRoads::seenFrom(std::string_view road) const {
  std::set<int> seen;
  for (const std::string& part : splitText(road, "#")) {
    const int id = toInt(part);
    seen.insert(id);
    for (const int near : within(id, 2)) seen.insert(near);
  }
  return seen;
}

// A* search: a step costs 140, and the straight distance to the target is the estimate for the
// rest. Adjacent places are 140 apart in a row and about 139 between rows.
std::vector<int> TacticalRoads::findWay(int from, int to) const {
  constexpr int kStep = 140;
  struct Reached {
    int id, parent, cost, left;  // "left": straight distance to the target
    bool closed = false;
    int sum() const { return cost + left; }
  };
  const TacticalMapBlockVo* target = blocks_.at(to);
  if (!target || !blocks_.has(from)) return {};
  const auto leftFrom = [&](const TacticalMapBlockVo& block) {
    const Vec delta = placeOf(*target) - placeOf(block);
    return static_cast<int>(std::sqrt(delta.x * delta.x + delta.y * delta.y));
  };
  std::vector<Reached> reached{{from, 0, 0, 0}};  // in the order in which they were found, which decides ties
  const auto find = [&](int id) { return std::ranges::find(reached, id, &Reached::id); };
  while (true) {
    auto best = reached.end();
    for (auto one = reached.begin(); one != reached.end(); ++one)
      if (!one->closed && (best == reached.end() || one->sum() < best->sum())) best = one;
    if (best == reached.end()) return {};
    best->closed = true;
    if (best->id == to) break;
    // Copied, since push_back() below can move the list and leave "best" dangling.
    const int here = best->id, cost = best->cost + kStep;
    for (const int id : next(here)) {
      const TacticalMapBlockVo* block = blocks_.at(id);
      const auto known = find(id);
      if (known != reached.end()) {
        if (!known->closed && cost < known->cost) known->cost = cost, known->parent = here;
      } else if (block && (id == to || (block->getIsWalk() && isRoad(*block)))) {
        reached.push_back({id, here, cost, leftFrom(*block)});
      }
    }
  }
  std::vector<int> way;
  // A target that is not open road is left out, so the way ends on the block before it, and is
  // empty if the hero already stands there.
  if (target->getIsWalk() && isRoad(*target)) way.push_back(to);
  for (int id = find(to)->parent; id && id != from; id = find(id)->parent) way.push_back(id);
  std::ranges::reverse(way);
  return way;
}
