#pragma once
#include "Scenes/Activities/Activity/ActivityHub.h"

// The activity centre with all time-limited activities, which have the tags 1000 to 1079. The notification
// "activitylayer" opens the page with a tag.
class ActivityLayer : public ActivityHub {
 public:
  explicit ActivityLayer(int tag = 0);
  static std::span<const HubEntry> icons();
  void onEnter() override;

 private:
  void takeSwitches(const ActivityModel& model) override;
};
