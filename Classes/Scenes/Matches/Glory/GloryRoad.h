#pragma once
#include "Model/Matches/Glory/GloryModel.h"

// The nodes of one of the two old roads: its fixed map, with the states from the server.
class GloryRoad {
 public:
  static constexpr int kCount = 2;

  GloryRoad() = default;
  GloryRoad(int type, const Ref<GloryInfoVo>& info);  // has no nodes if there is no such road

  static std::string letterOf(int nodeId) { return std::string(1, static_cast<char>('A' - 1 + nodeId)); }

  const GloryInfoVo* info() const { return info_.get(); }
  const Dictionary<GloryNodeVo>& nodes() const { return nodes_; }
  GloryNodeVo* node(int id) const { return nodes_.at(id); }
  std::vector<GloryNodeVo*> successors(const GloryNodeVo& node) const;  // left before right
  void setStatus(int id, GloryNodeVo::Status status);

  // These return a node's id, or 0.
  int lastPassed() const;
  // To be called right after a response: the node to which a step has led, and whose match is still to be played.
  int firstCurrent() const;
  int takeStand();  // if a passed node has no passed successor, it becomes the current node

 private:
  Ref<GloryInfoVo> info_;
  Dictionary<GloryNodeVo> nodes_;
};
