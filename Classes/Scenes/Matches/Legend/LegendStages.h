#pragma once
#include "engine/scene/node.h"

class Armature;
struct MatchesLegendVo;

// The present stage of the tower between its neighbours. Everything is drawn as part of two animated armatures.
class LegendStages : public Node {
 public:
  LegendStages();
  void show(int stage, int stars);
  void advanceFrom(int stage, int starsOfNext);  // moves the next stage into the middle, if there is one

 private:
  void showStage(const MatchesLegendVo& stage, int place);

  Armature *stages_, *badges_;
};
