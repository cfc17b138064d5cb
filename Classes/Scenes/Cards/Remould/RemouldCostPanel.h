#pragma once
#include "Scenes/Cards/Remould/StageChange.h"

class CostStrip;

// Below the tree: the selected stage's name, what it changes, and the two items that a step takes. The panel's position
// is its middle.
class RemouldCostPanel : public PointWidget {
 public:
  explicit RemouldCostPanel(float width);
  void clear();
  // "chooses": the stage's value is picked from candidates.
  void show(const PlayerReformAddVo& stage, const StageChange& change, bool chooses);

  CostStrip& items() const { return *items_; }
  Button& selectButton() const { return *select_; }

 private:
  void addLine(const StageChange::Line& line, bool pictures, float y);

  TextView *name_, *level_;
  Node* lines_;
  CostStrip* items_;
  Button* select_;
};
