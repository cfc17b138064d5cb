#pragma once
#include "Model/Matches/Glory/GloryModel.h"

// The nodes of one of the two old roads: its fixed map, with the states that the server has given.
class GloryRoad {
 public:
  static constexpr int kCount = 2;

  GloryRoad() = default;
  GloryRoad(int type, const Ref<GloryInfoVo>& info);  // without nodes when there is no such road

  static std::string letterOf(int nodeId) { return std::string(1, static_cast<char>('A' - 1 + nodeId)); }

  const GloryInfoVo* info() const { return info_.get(); }
  const Dictionary<GloryNodeVo>& nodes() const { return nodes_; }
  GloryNodeVo* node(int id) const { return nodes_.at(id); }
  std::vector<GloryNodeVo*> successors(const GloryNodeVo& node) const;  // left before right
  void setStatus(int id, GloryNodeVo::Status status);

  // These answer a node's id, 0 for none.
  int lastPassed() const;
  int firstCurrent() const;  // in a fresh answer: chosen by a step, its match not yet played
  int takeStand();           // a passed node from which no way has been taken yet becomes current

 private:
  Ref<GloryInfoVo> info_;
  Dictionary<GloryNodeVo> nodes_;
};
