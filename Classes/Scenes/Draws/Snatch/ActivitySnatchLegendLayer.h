#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Who has won goods by a share, and who has bought them whole.
class ActivitySnatchLegendLayer : public TabHost {
 public:
  enum Tab { Drawn = 0, Bought = 1 };
  explicit ActivitySnatchLegendLayer(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;

 private:
  int activityId_;
};
