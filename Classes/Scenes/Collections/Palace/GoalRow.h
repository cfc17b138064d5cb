#pragma once
#include "Data/Club/CommonHallHonorLevel.h"
#include "Model/Collections/Palace/GuideGloryPalaceModel.h"
#include "engine/ui/widgets.h"

// A row for one level of a club's goal, with its progress and its bonuses.
class GoalRow : public Panel {
 public:
  struct Progress {
    int count = 0, slots = 0;
    bool active = false;  // false: the bonuses are shown as 0
    bool lit = false;
  };
  GoalRow(const GuideGloryGoalVo& goal, const GuideGloryItemVo& club, const Progress& progress);

 private:
  // These functions add text at pen_ and move pen_ past it.
  void write(const std::string& text, Color color = colors::white, float fontSize = 18);
  void writeLeftwards(const std::string& text, Color color = colors::white);
  void writeAdditions(std::string_view additions);
  TextView* put(const std::string& text, Color color, float fontSize, float anchorX);

  Progress progress_;
  Vec pen_;
};
