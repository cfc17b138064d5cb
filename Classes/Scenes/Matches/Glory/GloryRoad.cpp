/*
 * Joins the fixed map of an old road with the node states that were loaded for it, and answers
 * where the user stands. The constructor fills the nodes once; afterwards setStatus and takeStand
 * change their states in place. Since takeStand marks a passed node as current, firstCurrent has
 * to be asked before it, or it could return that node instead of one with a match to play.
 */
#include "Scenes/Matches/Glory/GloryRoad.h"

#include <algorithm>

namespace {

using enum GloryNodeVo::Kind;

// In the order of their ids, from 1.
struct MapNode {
  // The ids left and right name the nodes a step can lead to, and 0 means none. The position is
  // counted from the middle of the map picture.
  GloryNodeVo::Kind kind;
  int left, right, x, y;
};
constexpr MapNode kShortRoad[] = {
    {Start, 0, 2, -62, -460}, {Ordinary, 4, 3, 140, -310}, {BranchEnd, 0, 0, 230, -132}, {Ordinary, 0, 5, 0, -118},
    {Ordinary, 6, 0, 95, 80}, {Ordinary, 8, 7, -16, 262},  {BranchEnd, 0, 0, 168, 410},  {Final, 0, 0, -170, 410}};
constexpr MapNode kLongRoad[] = {
    {Start, 3, 2, 0, -466},       {Ordinary, 5, 4, 122, -296},  {Ordinary, 6, 0, -188, -325},
    {BranchEnd, 0, 0, 233, -134}, {Ordinary, 6, 7, 0, -114},    {Ordinary, 8, 0, -216, -80},
    {Ordinary, 10, 9, 75, 82},    {Ordinary, 0, 10, -188, 140}, {BranchEnd, 0, 0, 213, 234},
    {Ordinary, 12, 11, -16, 288}, {BranchEnd, 0, 0, 187, 434},  {Final, 0, 0, -215, 414}};
constexpr std::span<const MapNode> kOldRoads[GloryRoad::kCount] = {kShortRoad, kLongRoad};

}  // namespace

// With no info or an unknown type, the road stays without nodes and the queries return 0 or
// nothing.
GloryRoad::GloryRoad(int type, const Ref<GloryInfoVo>& info) : info_(info) {
  if (!info || type < 0 || type >= kCount) return;
  for (const MapNode& fixed : kOldRoads[type]) {
    // The id comes from the number of nodes so far, so the order of the table decides it: the
    // first entry gets 1 and the letter A.
    const int id = nodes_.count() + 1;
    GloryNodeVo& node = nodes_.need(id);
    // The loaded node has to be copied before the setters run. They then put the fixed map over
    // it, while its other values, such as the status, are kept.
    if (const GloryNodeVo* loaded = info->nodeDic.at(id)) node = *loaded;
    node.setId(id);
    node.setName(letterOf(id));
    node.setNodeType(fixed.kind);
    node.setLeftId(fixed.left);
    node.setRightId(fixed.right);
    node.setPosX(fixed.x);
    node.setPosY(fixed.y);
  }
}

// An id of 0 finds no node, since the ids begin at 1, and so a missing way drops out.
std::vector<GloryNodeVo*> GloryRoad::successors(const GloryNodeVo& from) const {
  std::vector<GloryNodeVo*> found;
  for (const int id : {from.getLeftId(), from.getRightId()})
    if (GloryNodeVo* next = node(id)) found.push_back(next);
  return found;
}

void GloryRoad::setStatus(int id, GloryNodeVo::Status status) {
  if (GloryNodeVo* found = node(id)) found->setNodeStatus(status);
}

int GloryRoad::lastPassed() const {
  int last = 0;
  for (auto [id, one] : nodes_)
    if (one.getNodeStatus() == GloryNodeVo::Passed) last = one.getId();
  return last;
}

int GloryRoad::firstCurrent() const {
  for (auto [id, one] : nodes_)
    if (one.getNodeStatus() == GloryNodeVo::Current) return one.getId();
  return 0;
}

// Looks for passed nodes whose successors are all unreached. On the short road with nodes 1 and 2
// passed, node 1 is skipped because its successor 2 is passed; node 2 leads to 4 and 3, both
// unreached, so it becomes current and 2 is returned. Any other state of a successor, such as a
// match still to be played, prevents this.
int GloryRoad::takeStand() {
  const auto isUnreached = [](const GloryNodeVo* next) { return next->getNodeStatus() == GloryNodeVo::Unreached; };
  int stand = 0;
  for (auto [id, one] : nodes_) {
    const std::vector<GloryNodeVo*> ways = successors(one);
    // The test for empty ways is needed because all_of is true for an empty list; without it, a
    // passed end of a branch would become current.
    if (one.getNodeStatus() != GloryNodeVo::Passed || ways.empty() || !std::ranges::all_of(ways, isUnreached)) continue;
    one.setNodeStatus(GloryNodeVo::Current);
    stand = one.getId();
  }
  return stand;
}
