#pragma once
#include "Scenes/Common/Events/ActivityPanel.h"

// Base of the anniversary's draws: a festive background, and a layout with the time left at its top.
class CelebrationPanel : public ActivityPanel {
 protected:
  using ActivityPanel::ActivityPanel;
  // "depth" is the height that the panel needs below the hub's icons, "foot" the free space above the bar at the
  // bottom.
  void setUp(std::string_view layout, float depth, float foot = 0);
  void showTimeLeft(int seconds);
  bool isOver() const;

  Panel* area_ = nullptr;  // parent of the layout; its (0, 0) is the lower left corner
  Widget* root_ = nullptr;

 private:
  CommonTimer* countdown_ = nullptr;
};
