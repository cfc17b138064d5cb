#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// The players who have won goods by a share, and those who have bought goods whole.
class ActivitySnatchLegendLayer : public TabHost {
 public:
  enum Tab { Drawn = 0, Bought = 1 };
  explicit ActivitySnatchLegendLayer(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;

 private:
  int activityId_;
};
