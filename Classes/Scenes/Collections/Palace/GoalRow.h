#pragma once
#include "Data/Club/CommonHallHonorLevel.h"
#include "Model/Collections/Palace/GuideGloryPalaceModel.h"
#include "engine/ui/widgets.h"

// One level of a club's goal: how near it is, and what it brings.
class GoalRow : public Panel {
 public:
  struct Progress {
    int count = 0, slots = 0;
    bool active = false;  // else the club brings nothing
    bool lit = false;
  };
  GoalRow(const GuideGloryGoalVo& goal, const GuideGloryItemVo& club, const Progress& progress);

 private:
  // These write from the pen on and move it.
  void write(const std::string& text, Color color = colors::white, float fontSize = 18);
  void writeLeftwards(const std::string& text, Color color = colors::white);
  void writeAdditions(std::string_view additions);
  TextView* put(const std::string& text, Color color, float fontSize, float anchorX);

  Progress progress_;
  Vec pen_;
};
