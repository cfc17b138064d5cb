#pragma once
#include "Scenes/Common/Events/ActivityPanel.h"

// Base of the draws of the anniversary: festive grounds, and a layout that begins with the time left.
class CelebrationPanel : public ActivityPanel {
 protected:
  using ActivityPanel::ActivityPanel;
  // "depth": how far the panel reaches down from the strip; "foot": what stays free above the back bar.
  void setUp(std::string_view layout, float depth, float foot = 0);
  void showTimeLeft(int seconds);
  bool isOver() const;

  Panel* area_ = nullptr;  // holds the layout; its (0, 0) is the lower left corner
  Widget* root_ = nullptr;

 private:
  CommonTimer* countdown_ = nullptr;
};
