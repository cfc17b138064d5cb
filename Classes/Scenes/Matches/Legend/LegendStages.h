#pragma once
#include "engine/scene/node.h"

class Armature;
struct MatchesLegendVo;

// The present stage of the tower between its neighbours. All of it is shown through the bones of two armatures.
class LegendStages : public Node {
 public:
  LegendStages();
  void show(int stage, int stars);
  void advanceFrom(int stage, int starsOfNext);  // the next stage, if there is one, moves into the middle

 private:
  void showStage(const MatchesLegendVo& stage, int place);

  Armature *stages_, *badges_;
};
